import type { GatheringAccessCreateInput } from "../../../core/graphql/types.generated";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import { cohortFiltersToUserQueryFilter } from "./cohortFiltersToUserQueryFilter";

/** Whom an event invites, as the API takes it. */
export const cohortToGatheringAccess = (
  { mode, userIds, isExclusionMode, filters }: CohortUserValue,
  referenceDate?: Date,
): GatheringAccessCreateInput => {
  if (mode === "ALL") return { mode: "ALLOW_ALL" };
  if (mode === "SELECT") return { mode: "MANUAL_SELECTION", users: userIds ?? [], isExclusionMode };
  return {
    mode: "TARGETED",
    allowedUsersQueryFilter: cohortFiltersToUserQueryFilter(filters, referenceDate),
  };
};
