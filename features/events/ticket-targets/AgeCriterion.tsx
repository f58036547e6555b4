import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import type { NumberRange } from "../../targeting/audience/cohortUserValue";
import { CohortCriteriaContent } from "../../targeting/criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaIntegerRange } from "../../targeting/criterion-inputs/CohortCriteriaIntegerRange";
import { cohortCriteriaIntegerRangeSchema } from "../../targeting/criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { CohortCriteriaPopover } from "../../targeting/criterion-inputs/CohortCriteriaPopover";
import type { CriterionProps } from "../../targeting/editor/cohortCriteria";
import { isBounded, rangeKey } from "../../targeting/membership-criteria/rangeKey";

/** The age of the children who may have a ticket, in years. */
export const AgeCriterion = ({
  value,
  onChange,
  options,
  disabled,
}: CriterionProps<NumberRange, NumberRange>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.age" });
  const rule = useMemo(() => cohortCriteriaIntegerRangeSchema(options), [options]);
  const key = rangeKey(value);
  const count = value?.lte ?? value?.gte ?? 0;
  return (
    <CohortCriteriaPopover
      label={t("label")}
      description={key && t(`values.${key}`, { ...value, count })}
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
