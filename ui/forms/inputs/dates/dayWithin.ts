import i18next from "i18next";
import type * as z from "zod/mini";
import {
  endOfDay,
  isBefore,
  isValidDate,
  parseDate,
  startOfDay,
} from "../../../../core/dates/dates";

interface DayLimits {
  min?: Date;
  max?: Date;
}

/** What is wrong with a given day, if anything. The first and the last one count whole. */
export const dayProblem = (day: Date, { min, max }: DayLimits) => {
  if (!isValidDate(day)) return { message: i18next.t("forms:errors.day") };
  if (min && isBefore(day, startOfDay(min)))
    return { message: i18next.t("forms:errors.dayTooEarly", { min }) };
  if (max && isBefore(endOfDay(max), day))
    return { message: i18next.t("forms:errors.dayTooLate", { max }) };
  return undefined;
};

/** The message for a day that has to be given: text that is none isn't called missing. */
export const missingDay =
  (required: () => string) =>
  ({ input }: { input?: unknown }) =>
    input ? i18next.t("forms:errors.day") : required();

/**
 * The rule for a day that may be left open, as a date or as "YYYY-MM-DD": any day can be typed, also
 * one that the calendar doesn't offer.
 */
export const dayWithin =
  (limits: DayLimits = {}): z.core.CheckFn<Date | string | null | undefined> =>
  ({ value, issues }) => {
    if (!value) return;
    const day = typeof value === "string" ? parseDate(value, "YYYY-MM-DD") : value;
    const problem = dayProblem(day, limits);
    if (problem) issues.push({ code: "custom", input: value, ...problem });
  };
