import type { NumberRange } from "../audience/cohortUserValue";

export const isBounded = (range: NumberRange | null | undefined): boolean =>
  typeof range?.gte === "number" || typeof range?.lte === "number";

/** Which of the texts for ranges says a range. */
export const rangeKey = (
  range: NumberRange | null | undefined,
): "gte" | "lte" | "range" | undefined => {
  if (typeof range?.gte !== "number") return isBounded(range) ? "lte" : undefined;
  return typeof range.lte === "number" ? "range" : "gte";
};
