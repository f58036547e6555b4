/*
 * Fits the general integer range field to ages: it passes the criterion's props through and adds
 * the labels and a sentence that describes the chosen range.
 */
import { useTranslation } from "react-i18next";
import type { NumberRange } from "../../targeting/audience/cohortUserValue";
import type { CriterionProps } from "../../targeting/editor/cohortCriteria";
import { IntegerRangeCriterion } from "../../targeting/membership-criteria/IntegerRangeCriterion";
import { rangeKey } from "../../targeting/membership-criteria/rangeKey";

/** The age of the children who may have a ticket, in years. */
export const AgeCriterion = (props: CriterionProps<NumberRange, NumberRange>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.age" });
  const { value } = props;
  // Picks the sentence for the kind of range; without a key there is no description. The plural
  // follows the upper bound, then the lower one: 3 to 12 counts as 12, and 3 with no upper bound
  // as 3.
  const key = rangeKey(value);
  return (
    <IntegerRangeCriterion
      {...props}
      label={t("label")}
      description={key && t(`values.${key}`, { ...value, count: value?.lte ?? value?.gte ?? 0 })}
      min={{ label: t("fields.min.label") }}
      max={{ label: t("fields.max.label") }}
    />
  );
};
