const format = new Intl.DateTimeFormat("sv-SE", { timeZone: "Europe/Paris" });

/** The calendar day (YYYY-MM-DD) on which a moment falls for the platform's customers. */
export const parisDay = (moment: Date | string): string => format.format(new Date(moment));
