/*
 * Offers three functions that put a criterion's chosen values into words: a list becomes joined
 * labels, a number range or date interval a translated phrase. Both interval functions look at
 * which ends are usable, pick the text for two ends or for one, and return undefined when there is
 * none.
 */
import { useTranslation } from "react-i18next";
import { isValidDate } from "../../../core/dates/dates";
import type { NumberRange } from "../audience/cohortUserValue";

export interface CriterionItem<Value extends string = string> {
  value: Value;
  label: string;
}

interface DateInterval {
  startsAt?: Date | null | undefined;
  endsAt?: Date | null | undefined;
}

/** Chosen values in one line. */
export const useCriteriaDescription = () => {
  const { t } = useTranslation("cohort", { keyPrefix: "utils.generateCriteriaDescription" });
  return {
    // Labels follow the order of values, not of items. A value without an item keeps its place as
    // an empty label, so two values of which only the first is known give "A, ".
    generateCriteriaDescriptionFromArray: <Value extends string>(
      values: readonly Value[] | null | undefined,
      items: readonly CriterionItem<Value>[],
    ): string =>
      (values ?? [])
        .map((value) => items.find((item) => item.value === value)?.label ?? "")
        .join(", "),

    generateCriteriaDescriptionFromIntegerRange: (
      range: NumberRange | null | undefined,
    ): string | undefined => {
      // Number.isFinite turns away null, undefined and NaN but keeps 0, so a range from 0 is still
      // described.
      const hasMin = Number.isFinite(range?.gte);
      const hasMax = Number.isFinite(range?.lte);
      if (hasMin && hasMax) return t("integerRange.range", { ...range });
      if (hasMax) return t("integerRange.lte", { ...range });
      return hasMin ? t("integerRange.gte", { ...range }) : undefined;
    },

    generateCriteriaDescriptionFromDateInterval: ({
      startsAt,
      endsAt,
    }: DateInterval): string | undefined => {
      const hasStart = isValidDate(startsAt);
      const hasEnd = isValidDate(endsAt);
      if (hasStart && hasEnd) return t("dateInterval.range", { startsAt, endsAt });
      if (hasStart) return t("dateInterval.startsAt", { startsAt });
      return hasEnd ? t("dateInterval.endsAt", { endsAt }) : undefined;
    },
  };
};
