/*
 * Sets up RangeInputs without isFloat, and with a default rule that the caller may replace.
 */
import { cohortCriteriaIntegerRangeSchema } from "./cohortCriteriaIntegerRangeSchema";
import { RangeInputs, type RangeProps } from "./RangeInputs";

const anyRange = cohortCriteriaIntegerRangeSchema();

export const CohortCriteriaIntegerRange = ({
  validationSchema = anyRange,
  ...props
}: RangeProps) => <RangeInputs validationSchema={validationSchema} {...props} />;
