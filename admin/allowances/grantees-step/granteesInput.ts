import type { SubventionUpdateInput } from "../../../core/graphql/types.generated";
import { cohortToUsersFilter } from "../../../features/targeting/audience/cohortToUsersFilter";
import { toCohortSelectionMode } from "../../../features/targeting/audience/toCohortSelectionMode";
import type { SubventionGranteesFormValues } from "./subventionGranteesSchema";

export const granteesInput = (
  { cohort, grantees, frozen, frozenAt }: SubventionGranteesFormValues,
  changed: Partial<SubventionGranteesFormValues>,
): SubventionUpdateInput => ({
  // A day chosen before the list was closed at once no longer counts.
  granteesFrozenAt: frozen ? new Date() : (frozenAt ?? null),
  ...("grantees" in changed && { granteesTypes: grantees }),
  ...("cohort" in changed && {
    usersArgsFilter: cohortToUsersFilter(cohort),
    selectionMode: toCohortSelectionMode(cohort.mode),
  }),
});
