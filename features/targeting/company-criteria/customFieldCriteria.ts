import type { CustomFieldCriterion } from "../audience/cohortUserValue";
import type { CohortUserCriteriaCustomFieldFieldFragment } from "./CompanyCriteria.generated";

type Criteria = readonly CustomFieldCriterion[];

/** A criterion for every field of the company, with what was chosen for it. */
export const customFieldCriteria = (
  fields: readonly CohortUserCriteriaCustomFieldFieldFragment[],
  chosen: Criteria,
): CustomFieldCriterion[] =>
  fields.map(({ key, label, type }) => {
    const held = chosen.find((criterion) => criterion.key === key);
    return type === "INTEGER"
      ? { key, label, type, value: (held?.type === "INTEGER" && held.value) || null }
      : { key, label, type, value: (held?.type === "STRING" && held.value) || null };
  });

/** What was chosen for fields that the company no longer keeps, or keeps as another type. */
export const goneCriteria = (
  fields: readonly CohortUserCriteriaCustomFieldFieldFragment[],
  chosen: Criteria,
): CustomFieldCriterion[] =>
  chosen.filter(
    ({ key, type, value }) =>
      value && !fields.some((field) => field.key === key && field.type === type),
  );
