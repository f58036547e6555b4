import type { CohortUserFilters, NumberRange } from "../audience/cohortUserValue";

export type CohortCriteria = keyof CohortUserFilters;

/** Hold a criterion to what an earlier audience had, so that it can only widen. */
export interface CohortCriteriaOptions {
  contract?: { requiredItems?: readonly string[] };
  seniority?: NumberRange;
}

/** Most criteria have no options. */
export type AllCriteriaOptions = CohortCriteriaOptions & {
  [Name in Exclude<CohortCriteria, keyof CohortCriteriaOptions>]?: undefined;
};

export interface CriterionProps<Value, Options = never> {
  value: Value | null | undefined;
  onChange: (value: Value) => void;
  options?: Options | undefined;
  disabled?: boolean;
}
