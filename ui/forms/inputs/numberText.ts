/** What stays of a typed number: no decimals, or no more than `fractionDigits`. */
export const cleanNumberText = (text: string, isFloat: boolean, fractionDigits: number): string => {
  if (!isFloat) return text.replace(/[.,].*$/, "");
  const decimals = text.split(".")[1]?.length ?? 0;
  return fractionDigits && decimals > fractionDigits ? Number(text).toFixed(fractionDigits) : text;
};

type Bound = string | number | undefined;

/** The nearest number that the bounds allow; a bound that is absent or 0 allows all. */
export const keepInBounds = (text: string, min: Bound, max: Bound): string => {
  if (!text) return text;
  if (Number(min) && Number(text) < Number(min)) return String(min);
  if (Number(max) && Number(text) > Number(max)) return String(max);
  return text;
};
