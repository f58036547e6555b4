/**
 * A percentage of an amount, cut to whole cents. Binary fractions fall just short of many whole
 * numbers (32.3 % of 1000 is 322.99…), which must not cost a cent.
 */
export const percentOf = (amount: number, percent: number): number =>
  Math.floor(Number(((amount * percent) / 100).toFixed(6)));
