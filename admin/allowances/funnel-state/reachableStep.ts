import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { getSubventionFunnelStep } from "./getSubventionFunnelStep";
import { SubventionFunnelStep } from "./subventionFunnel";

/**
 * What is paid for is a free choice, which leaves nothing behind when all is; only refunds need an
 * answer, and always have a text then.
 */
const hasTarget = ({ spendingModes, detail }: SubventionFragment) =>
  !spendingModes?.includes("REIMBURSEMENT") || Boolean(detail);

/** Without a format, later answers say nothing: another administrator has begun anew meanwhile. */
const withoutAnswers = ({ isCustom, subventionSchema }: SubventionFragment) => ({
  isCustom,
  subventionSchema,
  startsAt: null,
  granteesTypes: null,
  spendingModes: null,
});

/** Each step builds on the answers before it: a later one opens the first that is unanswered. */
export const reachableStep = (
  subvention: SubventionFragment | undefined,
  step: SubventionFunnelStep,
): SubventionFunnelStep => {
  const next = getSubventionFunnelStep(
    subvention && !subvention.spendingModes?.length ? withoutAnswers(subvention) : subvention,
  );
  const unfinished =
    subvention && next === SubventionFunnelStep.TARGET && hasTarget(subvention)
      ? SubventionFunnelStep.GRANTEES
      : next;
  return step > unfinished ? unfinished : step;
};
