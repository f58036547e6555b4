const format = new Intl.DateTimeFormat("sv-SE", { timeZone: "Europe/Paris" });

/** The calendar day (YYYY-MM-DD) on which a moment falls for the platform's customers. */
export const parisDay = (moment: Date | string): string => format.format(new Date(moment));

/** The last second of such a day, which comes an hour earlier in summer. */
export const endOfParisDay = (day: string): string => {
  const inWinter = `${day}T22:59:59.000Z`;
  return parisDay(inWinter) === day ? inWinter : `${day}T21:59:59.000Z`;
};
