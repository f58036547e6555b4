/** A calendar day as files write it, 2026-12-31 or 31/12/2026, maybe with a time; else undefined. */
export const readDay = (text: string): string | undefined => {
  const iso = /^(\d{4})-(\d\d)-(\d\d)(?:[T ].*)?$/.exec(text);
  const french = /^(\d\d?)[/.-](\d\d?)[/.-](\d{4})(?: .*)?$/.exec(text);
  const [year, month, day] = iso
    ? iso.slice(1).map(Number)
    : (french?.slice(1).map(Number).toReversed() ?? []);
  if (!year || !month || !day) return undefined;
  const date = new Date(Date.UTC(year, month - 1, day));
  // The 31st of a shorter month would be a day of the next one.
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day
    ? date.toISOString().slice(0, 10)
    : undefined;
};
