/*
 * Renders an integer range criterion for a custom field: the props pass through as given, and a
 * description is added that is worked out from the current range at each render.
 */
import type { NumberRange } from "../audience/cohortUserValue";
import { useCriteriaDescription } from "../criterion-inputs/useCriteriaDescription";
import type { CriterionProps } from "../editor/cohortCriteria";
import { IntegerRangeCriterion } from "../membership-criteria/IntegerRangeCriterion";

export const CohortCriteriaCustomFieldInteger = (
  props: CriterionProps<NumberRange> & { label: string },
) => {
  const { generateCriteriaDescriptionFromIntegerRange } = useCriteriaDescription();
  return (
    <IntegerRangeCriterion
      {...props}
      description={generateCriteriaDescriptionFromIntegerRange(props.value)}
    />
  );
};
