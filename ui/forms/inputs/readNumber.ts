/** Money has at most two decimals; a whole number, such as one of months, drops them. */
export type NumberKind = "decimal" | "money" | "months" | "whole";

const spaces = /\s/g;
const groups = /^[1-9]\d{0,2}([.,])\d{3}(?:\1\d{3})*$/;
/** What may stand beside a number: "12,50 €", "EUR 12", "33 %", "12 months". */
const units: Record<NumberKind, RegExp> = {
  decimal: /\p{Sc}|%$|[A-Z]{3}$/gu,
  money: /\p{Sc}|[A-Z]{3}$/gu,
  // What is counted in months isn't told in years.
  months: /\s+(?!an|year)\p{L}+$/giu,
  whole: /\p{Sc}|\s+\p{L}+$/gu,
};

export const isWhole = (kind: NumberKind): boolean => kind === "months" || kind === "whole";

/** The digits with a point before the decimals, or nothing when the separators make no sense. */
const plain = (digits: string, kind: NumberKind, language: string): string | undefined => {
  const separators = digits.match(/[.,]/g) ?? [];
  const [first = ""] = separators;
  const last = separators.at(-1) ?? "";
  if (!last) return digits;

  // "1,234" is a thousand where the language writes it so, or no decimals can follow.
  const isOwnDecimal = last === (language === "fr" ? "," : ".");
  const isGrouped = groups.test(digits);
  if (isGrouped && (separators.length > 1 || !isOwnDecimal || isWhole(kind)))
    return digits.replaceAll(first, "");

  const end = digits.lastIndexOf(last);
  const head = digits.slice(0, end);
  const decimals = digits.slice(end + 1);
  const isHeadFine = separators.length === 1 || (first !== last && groups.test(head));
  // More digits than decimals have: a group that was typed on, or half deleted.
  const isTailFine = decimals.length <= 2 || (kind === "decimal" && isOwnDecimal);
  return isHeadFine && isTailFine ? `${head.replaceAll(first, "")}.${decimals}` : undefined;
};

/**
 * The number that people mean by what they type or paste: null for an empty text, NaN for one that
 * is no number or too large to be held to the cent. Only the whole text tells, never a single key.
 */
export const readNumber = (text: string, kind: NumberKind, language: string): number | null => {
  const bare = text.trim().replace(units[kind], "").replace(spaces, "").replace(/^[−–]/, "-");
  if (!bare) return null;
  const [, minus = "", digits = ""] = /^(-?)([\d.,]*\d[\d.,]*)$/.exec(bare) ?? [];
  const size = digits ? Number(plain(digits, kind, language)) : Number.NaN;
  if (!Number.isSafeInteger(Math.round(size * 100))) return Number.NaN;
  const number = isWhole(kind) ? Math.trunc(size) : size;
  return minus && number ? -number : number;
};
