/*
 * Sets up RangeInputs for decimals, with a rule of its own unless the caller gives another.
 */
import type { ProofFileValue } from "../audience/cohortUserValue";
import { cohortCriteriaDecimalRangeSchema } from "./cohortCriteriaDecimalRangeSchema";
import { RangeInputs, type RangeProps } from "./RangeInputs";

/**
 * Built once, so each render shares the same default rule.
 */
const anyRange = cohortCriteriaDecimalRangeSchema();

export const CohortCriteriaDecimalRange = ({
  validationSchema = anyRange,
  ...props
}: RangeProps<ProofFileValue>) => (
  <RangeInputs isFloat validationSchema={validationSchema} {...props} />
);
