import type { NumberRange } from "../audience/cohortUserValue";

export const isBounded = (range: NumberRange | null | undefined): boolean =>
  Number.isFinite(range?.gte) || Number.isFinite(range?.lte);

/** Which of the texts for ranges says a range. */
export const rangeKey = (
  range: NumberRange | null | undefined,
): "gte" | "lte" | "range" | undefined => {
  if (!Number.isFinite(range?.gte)) return isBounded(range) ? "lte" : undefined;
  return Number.isFinite(range?.lte) ? "range" : "gte";
};
