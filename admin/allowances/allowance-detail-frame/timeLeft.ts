import { addDays, diffInDays, formatFromNow } from "../../../core/dates/dates";

interface Period {
  startsAt: Date | null;
  endsAt: Date | null;
}

/** The part of a period that is over, in percent; nothing before it and after it. */
export const elapsedShare = ({ startsAt, endsAt }: Period, now: Date): number => {
  if (!startsAt || !endsAt || now < startsAt || now > endsAt) return 0;
  const length = diffInDays(endsAt, startsAt);
  return length ? Math.round((diffInDays(now, startsAt) / length) * 100) : 0;
};

/** "1 month" for "a month": the number stands large on its card. Empty once the last day is over. */
export const timeLeft = (endsAt: Date, now: Date): string => {
  const end = addDays(endsAt, 1);
  return end <= now ? "" : formatFromNow(end).replace(/^(an?|une?)\s+/i, "1 ");
};
