import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import type { NumberRange } from "../audience/cohortUserValue";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaIntegerRange } from "../criterion-inputs/CohortCriteriaIntegerRange";
import { cohortCriteriaIntegerRangeSchema } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import type { CriterionProps } from "../editor/cohortCriteria";
import { isBounded, rangeKey } from "./rangeKey";

/** In months. */
export const CohortCriteriaSeniority = ({
  value,
  onChange,
  options,
  disabled,
}: CriterionProps<NumberRange, NumberRange>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.seniority" });
  const rule = useMemo(() => cohortCriteriaIntegerRangeSchema(options), [options]);
  const key = rangeKey(value);
  return (
    <CohortCriteriaPopover
      label={t("label")}
      description={key && t(`values.${key}`, { ...value })}
      isFilled={isBounded(value)}
      validationSchema={rule}
      value={value}
      disabled={disabled}
    >
      {(onOpenChange) => (
        <CohortCriteriaContent onReset={() => onChange({ gte: null, lte: null })}>
          <CohortCriteriaIntegerRange
            value={value}
            onChange={onChange}
            min={{ label: t("fields.min.label") }}
            max={{ label: t("fields.max.label") }}
            validationSchema={rule}
            onSubmit={() => onOpenChange(false)}
          />
        </CohortCriteriaContent>
      )}
    </CohortCriteriaPopover>
  );
};
