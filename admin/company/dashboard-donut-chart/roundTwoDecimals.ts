export const roundTwoDecimals = (x: number): number => Math.round(x * 100 + Number.EPSILON) / 100;

/** A part of a whole as text; nothing of nothing is 0 %. */
export const percentText = (part: number, total: number): string =>
  `${total === 0 ? 0 : roundTwoDecimals((part / total) * 100)}%`;
