/** The words of an HTML text, how they are set, and where its links and pictures lead. */
const contentOf = (html: string): string => {
  const { body } = new DOMParser().parseFromString(html, "text/html");
  const elements = [...body.querySelectorAll("*")].map((element) =>
    [element.tagName, element.getAttribute("href"), element.getAttribute("src")].join(" "),
  );
  return [body.textContent.trim(), ...elements].join("\n");
};

const isSaid = (value: unknown) =>
  value !== undefined && ![null, false, ""].includes(value as null);

const textOf = (value: unknown) =>
  JSON.stringify([isSaid(value) ? value : null], (_name, member: unknown) => {
    if (typeof member !== "object" || member === null || Array.isArray(member)) return member;
    // The address of a file or picture changes by itself.
    if ("id" in member) return member.id;
    return Object.fromEntries(
      Object.entries(member)
        .filter(([, part]) => isSaid(part))
        .toSorted(([one], [other]) => (one < other ? -1 : 1)),
    );
  });

/** Whether two values say the same: neither the order of a record's members counts, nor one that is empty. */
export const isSameValue = (one: unknown, other: unknown): boolean => textOf(one) === textOf(other);

/** Whether a stored value is the one that was sent: servers write HTML in ways of their own. */
export const isSameText = (sent: unknown, stored: unknown): boolean =>
  typeof sent === "string" && typeof stored === "string"
    ? contentOf(sent) === contentOf(stored)
    : isSameValue(sent, stored);
