import { useTranslation } from "react-i18next";
import type { NumberRange } from "../audience/cohortUserValue";
import type { CriterionProps } from "../editor/cohortCriteria";
import { IntegerRangeCriterion } from "./IntegerRangeCriterion";
import { rangeKey } from "./rangeKey";

export const CohortCriteriaSeniority = (props: CriterionProps<NumberRange, NumberRange>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.seniority" });
  const { value } = props;
  const key = rangeKey(value);
  return (
    <IntegerRangeCriterion
      {...props}
      label={t("label")}
      description={key && t(`values.${key}`, { ...value })}
      min={{ label: t("fields.min.label") }}
      max={{ label: t("fields.max.label") }}
      unit="months"
    />
  );
};
