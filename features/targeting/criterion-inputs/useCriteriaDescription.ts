import { useTranslation } from "react-i18next";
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
      if (startsAt && endsAt) return t("dateInterval.range", { startsAt, endsAt });
      if (startsAt) return t("dateInterval.startsAt", { startsAt });
      return endsAt ? t("dateInterval.endsAt", { endsAt }) : undefined;
    },
  };
};
