/*
 * Validates an interval in which either end may be missing. The order is compared only once both
 * ends are valid days, so an open interval passes, and a wrong order is reported under startsAt.
 */
import i18next from "i18next";
import * as z from "zod/mini";
import { isBefore, isValidDate } from "../../../core/dates/dates";

/** Text that was typed and is no day is refused. */
export const momentSchema = z.optional(z.nullable(z.string().check(z.refine(isValidDate))));

export const cohortCriteriaDateIntervalSchema = () =>
  z.optional(
    z.nullable(
      z.object({ startsAt: momentSchema, endsAt: momentSchema }).check(
        z.refine(
          ({ startsAt, endsAt }) =>
            !isValidDate(startsAt) || !isValidDate(endsAt) || !isBefore(endsAt, startsAt),
          {
            path: ["startsAt"],
            // Looked up when the check fails, so the message follows the language in use then.
            error: () => i18next.t("cohort:components.cohortCriteriaDateInterval.invalidDateRange"),
          },
        ),
      ),
    ),
  );
