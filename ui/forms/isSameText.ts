/** The words of an HTML text, how they are set, and where its links and pictures lead. */
const contentOf = (html: string): string => {
  const { body } = new DOMParser().parseFromString(html, "text/html");
  const elements = [...body.querySelectorAll("*")].map((element) =>
    [element.tagName, element.getAttribute("href"), element.getAttribute("src")].join(" "),
  );
  return [body.textContent.trim(), ...elements].join("\n");
};

/**
 * Whether a stored text is the one that was sent: servers write HTML in ways of their own. Other texts
 * are compared as they are.
 */
export const isSameText = (sent: unknown, stored: unknown): boolean =>
  typeof sent === "string" && typeof stored === "string"
    ? contentOf(sent) === contentOf(stored)
    : JSON.stringify(sent) === JSON.stringify(stored);
