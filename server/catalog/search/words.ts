import { fold } from "../../query/text";

export const wordsOf = (text: string): string[] => fold(text).match(/[\p{L}\p{N}]+/gu) ?? [];

/** Edits between two words, a swap of neighbours counting one; gives up above `most`. */
const edits = (a: string, b: string, most: number): number => {
  if (Math.abs(a.length - b.length) > most) return most + 1;
  let [before, previous] = [
    [] as number[],
    Array.from({ length: b.length + 1 }, (_, index) => index),
  ];
  for (let i = 1; i <= a.length; i += 1) {
    const row = [i];
    for (let j = 1; j <= b.length; j += 1) {
      const isSame = a[i - 1] === b[j - 1];
      let cost = Math.min(
        (previous[j] ?? 0) + 1,
        (row[j - 1] ?? 0) + 1,
        (previous[j - 1] ?? 0) + (isSame ? 0 : 1),
      );
      if (i > 1 && j > 1 && a[i - 1] === b[j - 2] && a[i - 2] === b[j - 1])
        cost = Math.min(cost, (before[j - 2] ?? 0) + 1);
      row.push(cost);
    }
    if (Math.min(...row) > most) return most + 1;
    [before, previous] = [previous, row];
  }
  return previous[b.length] ?? most + 1;
};

/** Longer words forgive more. */
const forgiven = (word: string) => (word.length >= 8 ? 2 : word.length >= 4 ? 1 : 0);

/**
 * How far a word of a text is from a searched one: 0 when it is the same or begins so, else the
 * number of typing errors; undefined when they have nothing to do with each other.
 */
export const wordDistance = (
  word: string,
  searched: string,
  isPrefix: boolean,
): number | undefined => {
  if (word === searched || (isPrefix && word.startsWith(searched))) return 0;
  const most = forgiven(searched);
  // People hardly ever miss the first letter, and it keeps chance finds away.
  if (most === 0 || word[0] !== searched[0]) return undefined;
  const whole = edits(word, searched, most);
  const begun =
    isPrefix && word.length > searched.length
      ? edits(word.slice(0, searched.length), searched, most)
      : whole;
  const distance = Math.min(whole, begun);
  return distance <= most ? distance : undefined;
};

export interface Highlight {
  value: string;
  matchLevel: "none" | "partial" | "full";
  fullyHighlighted?: boolean;
  matchedWords: string[];
}

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The text with the searched words marked. The rest is escaped, as it is made to be shown as HTML. */
export const highlight = (text: string, searched: string[]): Highlight => {
  const matched = new Set<string>();
  const value = text
    .split(/([\p{L}\p{N}]+)/u)
    .map((part, index) => {
      const isWord = index % 2 === 1;
      const found = isWord
        ? searched.find(
            (word, place) =>
              wordDistance(fold(part), word, place === searched.length - 1) !== undefined,
          )
        : undefined;
      if (found === undefined) return escapeHtml(part);
      matched.add(found);
      return `<em>${part}</em>`;
    })
    .join("");
  const matchLevel =
    matched.size === 0 ? "none" : matched.size === searched.length ? "full" : "partial";
  return { value, matchLevel, matchedWords: [...matched] };
};
