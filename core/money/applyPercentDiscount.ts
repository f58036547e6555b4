/** What is left to pay, in cents. The server calculates in the same order, down to the rounding. */
export const applyPercentDiscount = (amount: number, percent: number): number =>
  Math.floor((1 - percent / 100) * amount);
