import { cohortToUsersFilter } from "../../targeting/audience/cohortToUsersFilter";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import { toCohortSelectionMode } from "../../targeting/audience/toCohortSelectionMode";

/** An audience as articles and posts are sent with it. */
export const toAudienceInput = (cohort: CohortUserValue) => ({
  usersArgsFilter: cohortToUsersFilter(cohort),
  selectionMode: toCohortSelectionMode(cohort.mode),
});
