import type { CohortUserFilters, NumberRange } from "../audience/cohortUserValue";

/** In the order in which the editor shows them. */
export const cohortCriteriaOrder = [
  "contract",
  "worksite",
  "jobTitle",
  "role",
  "status",
  "children",
  "seniority",
  "subsidiary",
  "customFields",
  "proofFiles",
] as const satisfies (keyof CohortUserFilters)[];

export type CohortCriteria = (typeof cohortCriteriaOrder)[number];

/** Hold a criterion to what an earlier audience had, so that it can only widen. */
export interface CohortCriteriaOptions {
  contract?: { requiredItems?: readonly string[] };
  seniority?: NumberRange;
}

export interface CriterionProps<Value, Options = never> {
  value: Value | null | undefined;
  onChange: (value: Value) => void;
  options?: Options | undefined;
  disabled?: boolean;
}
