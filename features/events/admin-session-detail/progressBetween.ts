/** How much of a time has passed, in whole percent. */
export const progressBetween = (start: Date, end: Date, now: Date): number => {
  const passed = Math.max(now.getTime() - start.getTime(), 0);
  const length = end.getTime() - start.getTime();
  if (length <= 0) return passed > 0 ? 100 : 0;
  return Math.round(Math.min((passed / length) * 100, 100));
};
