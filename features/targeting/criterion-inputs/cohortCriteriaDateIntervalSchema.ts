import i18next from "i18next";
import * as z from "zod/mini";

const moment = z.optional(z.nullable(z.string()));

export const cohortCriteriaDateIntervalSchema = () =>
  z.optional(
    z.nullable(
      z.object({ startsAt: moment, endsAt: moment }).check(
        z.refine(
          ({ startsAt, endsAt }) =>
            !startsAt || !endsAt || Date.parse(startsAt) <= Date.parse(endsAt),
          {
            path: ["startsAt"],
            error: () => i18next.t("cohort:components.cohortCriteriaDateInterval.invalidDateRange"),
          },
        ),
      ),
    ),
  );
