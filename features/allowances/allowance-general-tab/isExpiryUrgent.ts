import { diffInDays, isBefore } from "../../../core/dates/dates";

interface Period {
  startsAt: Date | null;
  endsAt: Date | null;
}

/** Whether a period is nearly over: nine tenths of its days have passed, or three are left. */
export const isExpiryUrgent = ({ startsAt, endsAt }: Period, now: Date): boolean => {
  if (diffInDays(endsAt ?? now, now) <= 3) return true;
  if (!startsAt || isBefore(now, startsAt)) return false;
  const passed = diffInDays(now, startsAt);
  const all = diffInDays(endsAt ?? now, startsAt);
  return passed !== 0 && all !== 0 && Math.round((passed / all) * 100) >= 90;
};
