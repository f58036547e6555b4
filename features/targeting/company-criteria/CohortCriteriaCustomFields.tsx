/*
 * Queries the custom fields of the viewer's company and lines them up with the criteria chosen so
 * far. Current fields become integer or text cards, and choices whose field has gone or changed
 * its type become cards that can only be reset. No choice is held in state here: each edit builds
 * a new list from the current props and hands it to onChange.
 */
import type { CustomFieldCriterion } from "../audience/cohortUserValue";
import { CohortCriteriaFailed } from "../criterion-inputs/CohortCriteriaFailed";
import type { CriterionProps } from "../editor/cohortCriteria";
import { CohortCriteriaCustomFieldInteger } from "./CohortCriteriaCustomFieldInteger";
import { CohortCriteriaCustomFieldString } from "./CohortCriteriaCustomFieldString";
import { CohortCriteriaGone } from "./CohortCriteriaGone";
import { useCohortUserCriteriaCustomFieldsQuery } from "./CompanyCriteria.generated";
import { customFieldCriteria, goneCriteria } from "./customFieldCriteria";

/** A card for each field that the company keeps of its people. */
export const CohortCriteriaCustomFields = ({
  value,
  onChange,
  disabled = false,
}: CriterionProps<CustomFieldCriterion[]>) => {
  const { data, error, refetch } = useCohortUserCriteriaCustomFieldsQuery();
  const fields = data?.viewer?.company?.customFields;
  // Loaded fields win over an error, so the retry card appears only when there is nothing to show.
  // While the query runs nothing is drawn.
  if (!fields) return error ? <CohortCriteriaFailed onRetry={refetch} /> : null;

  const criteria = customFieldCriteria(fields, value ?? []);
  const gone = goneCriteria(fields, value ?? []);
  // Sends the whole list, not just the edited entry. The gone criteria must be added again, or the
  // first edit of another field would drop them. Fields without a choice are sent too, with a null
  // value.
  const change = (changed: CustomFieldCriterion) =>
    onChange([
      ...criteria.map((criterion) => (criterion.key === changed.key ? changed : criterion)),
      ...gone,
    ]);

  return (
    <>
      {criteria.map(({ label = "", ...criterion }) =>
        criterion.type === "INTEGER" ? (
          <CohortCriteriaCustomFieldInteger
            key={criterion.key}
            label={label}
            value={criterion.value}
            onChange={(range) => change({ ...criterion, value: range })}
            disabled={disabled}
          />
        ) : (
          <CohortCriteriaCustomFieldString
            key={criterion.key}
            label={label}
            value={criterion.value}
            onChange={(texts) => change({ ...criterion, value: texts })}
            disabled={disabled}
          />
        ),
      )}
      {gone.map((criterion) => (
        <CohortCriteriaGone
          key={`${criterion.key} ${criterion.type}`}
          name={criterion.key}
          onReset={() => onChange([...criteria, ...gone.filter((other) => other !== criterion)])}
        />
      ))}
    </>
  );
};
