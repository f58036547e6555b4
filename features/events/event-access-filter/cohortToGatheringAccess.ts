/*
 * Maps the editor's cohort to the API's access input, by its mode. For criteria, conditions the
 * editor could not read are added again, so that saving an event doesn't lose them.
 */
import type { GatheringAccessCreateInput } from "../../../core/graphql/types.generated";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import { cohortFiltersToUserQueryFilter } from "./cohortFiltersToUserQueryFilter";

const writeFilter = ({ filters, unknown }: CohortUserValue) => {
  const chosen = cohortFiltersToUserQueryFilter(filters);
  // Conditions from other kinds of filter are left out.
  const kept = (unknown ?? []).filter(({ filter }) => filter === "event");
  if (!kept.length) return chosen;
  const conditions = kept.map(({ condition }) => condition);
  // Without filters, chosen is a bare user node that has no "and" list.
  return { filterType: "operation", and: [...(chosen.and ?? []), ...conditions] };
};

/** Whom an event invites, as the API takes it. */
export const cohortToGatheringAccess = (cohort: CohortUserValue): GatheringAccessCreateInput => {
  const { mode, userIds, isExclusionMode } = cohort;
  if (mode === "ALL") return { mode: "ALLOW_ALL" };
  if (mode === "SELECT") return { mode: "MANUAL_SELECTION", users: userIds ?? [], isExclusionMode };
  return { mode: "TARGETED", allowedUsersQueryFilter: writeFilter(cohort) };
};
