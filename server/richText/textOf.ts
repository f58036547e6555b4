/**
 * Reduces HTML to plain text; tags are stripped before entities are decoded, so that a decoded
 * angle bracket stays text, and unknown entities stay as written.
 */
const characters: Record<string, string> = {
  amp: "&",
  lt: "<",
  gt: ">",
  quot: '"',
  "#39": "'",
  nbsp: "\u00A0",
};

/** A rich text without its formatting. */
export const textOf = (html: string): string =>
  html
    .replace(/<(script|style)\b[\s\S]*?<\/\1>/gi, "")
    .replace(/<br\s*\/?>|<\/(p|h[1-6]|li|blockquote|pre)>/gi, "\n")
    .replace(/<[^>]*>/g, "")
    .replace(/&([a-z]+|#39);/g, (entity, name: string) => characters[name] ?? entity)
    .replace(/\n\s*\n/g, "\n")
    .trim();
