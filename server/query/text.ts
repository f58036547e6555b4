/** Text as a search sees it: without accents and case, and with one kind of apostrophe. */
export const fold = (text: string): string =>
  text
    .normalize("NFD")
    .replaceAll("’", "'")
    .replace(/\p{Diacritic}/gu, "")
    .toLowerCase();

/** Every word of the search occurs somewhere in the texts. */
export const textMatches = (texts: unknown[], search: string): boolean => {
  const haystack = fold(texts.filter((text) => typeof text === "string").join(" "));
  return fold(search)
    .split(/\s+/)
    .every((word) => haystack.includes(word));
};
