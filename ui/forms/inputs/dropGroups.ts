import { readNumber, type NumberKind } from "./readNumber";

const separators = /[.,]/g;
const grouped = /^\D*\d{1,3}([.,])\d{3}(?!\d)/;

/**
 * "1,000" with a digit less reads "1,00", which is one and no longer a hundred: a grouped number loses
 * its separators once a digit goes or comes. Gives the text as it is where they still mean the same.
 */
export const dropGroups = (
  before: string,
  after: string,
  kind: NumberKind,
  language: string,
): string => {
  const separator = grouped.exec(before)?.[1];
  if (!separator) return after;
  const read = (text: string) => readNumber(text, kind, language);
  const bare = (text: string) => text.replaceAll(separator, "");
  const isThousands = Object.is(read(bare(before)), read(before));
  // One more separator: "1,234," goes on as "1,234,567".
  const isLonger = (after.match(separators) ?? []).length > (before.match(separators) ?? []).length;
  if (!isThousands || isLonger || Object.is(read(bare(after)), read(after))) return after;
  return bare(after);
};
