import type { CohortSelectionMode, UsersArgsFilter } from "../../../core/graphql/types.generated";
import { audienceKind } from "./audienceKind";
import { cohortToUsersFilter } from "./cohortToUsersFilter";
import type { CohortUserValue } from "./cohortUserValue";
import { toCohortSelectionMode } from "./toCohortSelectionMode";

export interface StoredAudience {
  query: UsersArgsFilter | null;
  metadata: { selectionMode: CohortSelectionMode | null } | null;
}

/** An audience as articles and posts are sent with it. */
export const toAudienceInput = (
  cohort: CohortUserValue,
  /** Of one that nobody has changed here: it goes back as it is. */
  stored?: StoredAudience | null,
) => ({
  usersArgsFilter: stored?.query ?? cohortToUsersFilter(cohort),
  selectionMode: stored?.metadata?.selectionMode ?? toCohortSelectionMode(cohort.mode),
});

export const cohortKind = audienceKind((cohort) => toAudienceInput(cohort));
