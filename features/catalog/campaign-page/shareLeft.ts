/** What is still there of a total, in whole percent. */
export const shareLeft = (consumed: number, total: number): number =>
  Math.round(100 - (consumed / (total || 1)) * 100);
