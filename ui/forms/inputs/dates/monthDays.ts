/** The days of a month in weeks from Monday on; null stands for days of the months beside it. */
export const monthWeeks = (month: Date): (Date | null)[][] => {
  const year = month.getFullYear();
  const index = month.getMonth();
  const before = (new Date(year, index, 1).getDay() + 6) % 7;
  const length = new Date(year, index + 1, 0).getDate();
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_week, week) =>
    Array.from({ length: 7 }, (_day, day) => {
      const date = week * 7 + day - before + 1;
      return date < 1 || date > length ? null : new Date(year, index, date);
    }),
  );
};
