import type { SubventionUpdateInput } from "../../../core/graphql/types.generated";
import {
  toAudienceInput,
  type StoredAudience,
} from "../../../features/targeting/audience/toAudienceInput";
import type { SubventionGranteesFormValues } from "./subventionGranteesSchema";

export const granteesInput = (
  { cohort, grantees, frozen, frozenAt }: SubventionGranteesFormValues,
  /** Of an audience that nobody has changed here: it goes back as it is. */
  audience?: StoredAudience | null,
): SubventionUpdateInput => ({
  // A day chosen before the list was closed at once no longer counts.
  granteesFrozenAt: frozen ? new Date() : (frozenAt ?? null),
  granteesTypes: grantees,
  ...toAudienceInput(cohort, audience),
});
