import { readNumber, type NumberKind } from "../../../ui/forms/inputs/readNumber";

// Whole numbers read the same in every language.
const read = (text: string, kind: NumberKind = "whole") => readNumber(text, kind, "en");

export const isUnreadable = (text: string, kind?: NumberKind): boolean =>
  Number.isNaN(read(text, kind));

/** The whole number of a text, as filters take it. */
export const readBound = (text: string, kind?: NumberKind): number | undefined =>
  isUnreadable(text, kind) ? undefined : (read(text, kind) ?? undefined);

/** The bound that was just typed stops at the other one: a range never turns round. */
export const stopAtOther = (
  side: "max" | "min",
  bounds: { min?: number | undefined; max?: number | undefined },
): typeof bounds => {
  const { min, max } = bounds;
  if (!min || !max || min <= max) return bounds;
  return side === "min" ? { min: max, max } : { min, max: min };
};
