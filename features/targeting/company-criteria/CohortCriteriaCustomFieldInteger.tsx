import type { NumberRange } from "../audience/cohortUserValue";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaIntegerRange } from "../criterion-inputs/CohortCriteriaIntegerRange";
import { cohortCriteriaIntegerRangeSchema } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { useCriteriaDescription } from "../criterion-inputs/useCriteriaDescription";
import type { CriterionProps } from "../editor/cohortCriteria";
import { isBounded } from "../membership-criteria/rangeKey";

const rule = cohortCriteriaIntegerRangeSchema();

export const CohortCriteriaCustomFieldInteger = ({
  label,
  value,
  onChange,
  disabled,
}: CriterionProps<NumberRange> & { label: string }) => {
  const { generateCriteriaDescriptionFromIntegerRange } = useCriteriaDescription();
  return (
    <CohortCriteriaPopover
      label={label}
      description={generateCriteriaDescriptionFromIntegerRange(value)}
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
            onSubmit={() => onOpenChange(false)}
          />
        </CohortCriteriaContent>
      )}
    </CohortCriteriaPopover>
  );
};
