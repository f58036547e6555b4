import { addDays, isBefore } from "../../../core/dates/dates";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { isSubventionDraftOrConfirmed } from "../funnel-state/getSubventionFunnelStep";

/** Whether an allowance that waits for its validation has waited too long for its own dates. */
export const isDateInvalid = (
  { state, startsAt, endsAt }: Pick<SubventionFragment, "endsAt" | "startsAt" | "state">,
  now = new Date(),
): boolean =>
  isSubventionDraftOrConfirmed(state) &&
  (isBefore(startsAt ?? now, addDays(now, 6)) || isBefore(endsAt ?? now, startsAt ?? now));
