const minute = 60 * 1000;
const hour = 60 * minute;
const day = 24 * hour;

/** What is left until a moment in its largest whole unit, as the text that says so. */
export const timeLeft = (
  end: Date,
  now: Date,
): { text: "daysLeft" | "hoursLeft" | "minutesLeft"; count: number } => {
  const left = Math.max(end.getTime() - now.getTime(), 0);
  if (left >= day) return { text: "daysLeft", count: Math.trunc(left / day) };
  if (left >= hour) return { text: "hoursLeft", count: Math.trunc(left / hour) };
  return { text: "minutesLeft", count: Math.trunc(left / minute) };
};
