import dayjs from "dayjs";
import durationPlugin from "dayjs/plugin/duration";
import { toDate, type DateValue } from "./dates";

dayjs.extend(durationPlugin);

const second = 1000;
const day = 24 * 60 * 60 * second;

// Callers add the parts back with these lengths.
const unitLengths = {
  years: 365 * day,
  months: 30 * day,
  days: day,
  hours: 60 * 60 * second,
  minutes: 60 * second,
  seconds: second,
};

type DurationParts = Record<keyof typeof unitLengths, number>;
export type Duration = number | Partial<DurationParts>;

const units = Object.keys(unitLengths) as (keyof DurationParts)[];

const splitMilliseconds = (milliseconds: number): Partial<DurationParts> => {
  let left = milliseconds;
  return Object.fromEntries(
    units.map((unit) => {
      const count = Math.trunc(left / unitLengths[unit]);
      left -= count * unitLengths[unit];
      return [unit, count];
    }),
  );
};

const durationParts = (duration: Duration): DurationParts => {
  const parts = typeof duration === "number" ? splitMilliseconds(duration) : duration;
  return { days: 0, hours: 0, minutes: 0, months: 0, seconds: 0, years: 0, ...parts };
};

export const durationBetween = ({ start, end }: { start: DateValue; end: DateValue }) =>
  durationParts(toDate(end).getTime() - toDate(start).getTime());

/** Words one part of a duration: 50 hours stay 50 hours when that is the part given. */
export const humanizeDuration = (duration: Duration, unit: keyof DurationParts = "hours") =>
  dayjs.duration(durationParts(duration)[unit], unit).humanize();
