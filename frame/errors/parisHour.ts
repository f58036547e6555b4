const parisHours = new Intl.DateTimeFormat("en", {
  hour: "numeric",
  hourCycle: "h23",
  timeZone: "Europe/Paris",
});

/** "14h" for a moment within the hour after 14:00 in Paris, wherever the reader is. */
export const parisHour = (moment: string | undefined): string | undefined => {
  const time = Date.parse(moment ?? "");
  return Number.isNaN(time) ? undefined : `${Number(parisHours.format(time))}h`;
};
