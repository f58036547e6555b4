import { readNumber } from "../../../ui/forms/inputs/readNumber";

// Whole numbers read the same in every language.
const read = (text: string) => readNumber(text, "whole", "en");

export const isUnreadable = (text: string): boolean => Number.isNaN(read(text));

/** The whole number of a text, as filters take it. */
export const readBound = (text: string): number | undefined =>
  isUnreadable(text) ? undefined : (read(text) ?? undefined);

/** The bound that was just typed stops at the other one: a range never turns round. */
export const stopAtOther = (
  side: "max" | "min",
  bounds: { min?: number | undefined; max?: number | undefined },
): typeof bounds => {
  const { min, max } = bounds;
  if (!min || !max || min <= max) return bounds;
  return side === "min" ? { min: max, max } : { min, max: min };
};
