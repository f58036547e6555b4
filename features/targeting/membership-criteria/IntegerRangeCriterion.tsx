import { useMemo } from "react";
import type { NumberRange } from "../audience/cohortUserValue";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaIntegerRange } from "../criterion-inputs/CohortCriteriaIntegerRange";
import { cohortCriteriaIntegerRangeSchema } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import type { CriterionProps } from "../editor/cohortCriteria";
import { isBounded } from "./rangeKey";

interface IntegerRangeCriterionProps extends CriterionProps<NumberRange, NumberRange> {
  label: string;
  /** Says the range that is set. */
  description: string | undefined;
  /** Name the bounds, where "Min" and "Max" don't do. */
  min?: { label: string };
  max?: { label: string };
  unit?: "months";
}

/** A criterion of two whole numbers. */
export const IntegerRangeCriterion = ({
  value,
  onChange,
  options,
  disabled,
  min,
  max,
  unit,
  ...texts
}: IntegerRangeCriterionProps) => {
  const rule = useMemo(() => cohortCriteriaIntegerRangeSchema(options), [options]);
  return (
    <CohortCriteriaPopover
      {...texts}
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
            min={min}
            max={max}
            unit={unit}
            validationSchema={rule}
            onSubmit={() => onOpenChange(false)}
          />
        </CohortCriteriaContent>
      )}
    </CohortCriteriaPopover>
  );
};
