const tags: Partial<Record<string, string>> = { B: "STRONG", I: "EM" };

const contentOf = (html: string): string => {
  // Where a line ends, so does a word.
  const lines = html.replaceAll(/<(?!\/?(?:a|b|em|i|s|span|strong|u)\b)/gi, " <");
  const { body } = new DOMParser().parseFromString(lines, "text/html");
  // How a text is wrapped, and lines without any words, say nothing.
  const marks = [...body.querySelectorAll("*:not(br, div, p, span, tbody)")]
    .filter((element) => element.textContent.trim() || element.matches("iframe, img"))
    .map((element) => [
      tags[element.tagName] ?? element.tagName,
      // The address of a picture changes by itself.
      element.getAttribute(element.matches("iframe") ? "src" : "href"),
    ]);
  return body.textContent + marks.join(" ");
};

const wordsOf = (text: string): string => {
  // Parts of a second aren't kept everywhere.
  if (/^\d{4}-\d\d-\d\dT\d\d:\d\d/.test(text) && Date.parse(text))
    return new Date(text).toISOString().split(".")[0]!;
  return (/[<&]/.test(text) ? contentOf(text) : text).replaceAll(/\s+/g, " ").trim().toLowerCase();
};

/** What a value says, in one order and one writing; an empty text where it says nothing. */
const meaningOf = (value: unknown, name?: string): unknown => {
  // From when ages are counted: the moment of writing.
  if (name === "referenceDate") return "";
  if (value instanceof Date) return meaningOf(value.toJSON());
  // Who has 0 children isn't just anybody.
  if (value === 0 && name === "eq") return "0";
  // Where a picture of a text lies changes by itself.
  if (typeof value === "string") return name === "image" ? name : wordsOf(value);
  if (typeof value !== "object" || !value) return value || "";
  // And so does the address of a file.
  if ("id" in value && ("src" in value || "file" in value)) return value.id;
  const parts = Array.isArray(value)
    ? value.map((one) => meaningOf(one)).filter(Boolean)
    : Object.entries(value).flatMap(([key, member]) => {
        const said = meaningOf(member, key);
        return said ? [[key, said]] : [];
      });
  // To leave out nobody is to mean everybody.
  if (!parts.length) return name === "notIn" ? name : "";
  // The lines of a text are the only list whose order counts.
  return name === "ops"
    ? parts
    : parts.toSorted((one, other) => (String(one) < String(other) ? -1 : 1));
};

/** What a value means, as a text that is the same however the value is ordered and written. */
export const snapshotOf = (value: unknown): string => JSON.stringify(meaningOf(value));

/**
 * Whether two values mean the same. The API may order and write what it gives back otherwise than it
 * was sent. Null, 0, false and whatever is empty stand for each other.
 */
export const isSame = (one: unknown, other: unknown): boolean =>
  snapshotOf(one) === snapshotOf(other);
