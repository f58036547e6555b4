/** What a text holds beside its words. How it is wrapped, and lines without any words, say nothing. */
const marksOf = (body: HTMLElement) =>
  [...body.querySelectorAll("*:not(br, div, p, span, tbody)")]
    .filter((element) => element.textContent.trim() || element.matches("iframe, img"))
    .map((element) => [
      { B: "STRONG", I: "EM" }[element.tagName] ?? element.tagName,
      // The address of a picture changes by itself.
      element.getAttribute("href") ?? (element.matches("img") ? null : element.getAttribute("src")),
    ]);

const contentOf = (html: string): string => {
  // Where a line ends, so does a word.
  const lines = html.replaceAll(/<(?!\/?(?:a|b|em|i|s|span|strong|u)\b)/gi, " <");
  const { body } = new DOMParser().parseFromString(lines, "text/html");
  const marks = marksOf(body);
  return body.textContent + (marks.length ? JSON.stringify(marks) : "");
};

const wordsOf = (text: string): string => {
  if (/^\d{4}-\d\d-\d\dT\d\d:\d\d/.test(text) && !Number.isNaN(Date.parse(text)))
    return new Date(text).toISOString().slice(0, "2027-01-01T00:00:00".length);
  return (/[<&]/.test(text) ? contentOf(text) : text).replaceAll(/\s+/g, " ").trim().toLowerCase();
};

const compareTexts = (one: unknown, other: unknown) =>
  JSON.stringify(one) < JSON.stringify(other) ? -1 : 1;

const meaningsOf = (values: readonly unknown[]) =>
  values.map(meaningOf).filter((one) => one !== null);

const memberOf = ([name, value]: [string, unknown]): unknown => {
  // From when ages are counted: the moment of writing.
  if (name === "referenceDate") return null;
  // Where a picture of a text lies.
  if (name === "image") return value ? name : null;
  // The parts of a text are the only list whose order counts.
  const said = name === "ops" && Array.isArray(value) ? [meaningsOf(value)] : meaningOf(value);
  return said === null ? null : [name, said];
};

/** Null where it says nothing. */
function meaningOf(value: unknown): unknown {
  if (value instanceof Date) return meaningOf(value.toJSON());
  if (typeof value === "string") return wordsOf(value) || null;
  if (typeof value !== "object" || value === null) return value || null;
  // A file is known by its id: its address changes by itself.
  if ("id" in value && ("src" in value || "file" in value)) return value.id;
  const parts = Array.isArray(value)
    ? meaningsOf(value)
    : Object.entries(value)
        .map(memberOf)
        .filter((one) => one !== null);
  return parts.length ? parts.toSorted(compareTexts) : null;
}

/** What a value means, as a text that is the same however the value is ordered and written. */
export const snapshotOf = (value: unknown): string => JSON.stringify(meaningOf(value));

/**
 * Whether two values mean the same. The API may order and write what it gives back otherwise than it
 * was sent. Null, 0, false and whatever is empty stand for each other.
 */
export const isSame = (one: unknown, other: unknown): boolean =>
  snapshotOf(one) === snapshotOf(other);
