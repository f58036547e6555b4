/** The whole number that a text begins with, as filters take it. */
export const readBound = (text: string): number | undefined => {
  const bound = Number.parseInt(text, 10);
  return Number.isSafeInteger(bound) ? bound : undefined;
};

/** The bound that was just typed stops at the other one: a range never turns round. */
export const stopAtOther = (
  side: "max" | "min",
  bounds: { min?: number | undefined; max?: number | undefined },
): typeof bounds => {
  const { min, max } = bounds;
  if (!min || !max || min <= max) return bounds;
  return side === "min" ? { min: max, max } : { min, max: min };
};
