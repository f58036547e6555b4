/** A part of a whole in percent, with two decimals at most; nothing of nothing is 0. */
export const shareOf = (part: number, total: number): number =>
  total === 0 ? 0 : Math.round((part / total) * 10_000) / 100;
