import { getSubventionFunnelStep } from "../funnel-state/getSubventionFunnelStep";
import { SubventionFunnelStep } from "../funnel-state/subventionFunnel";

type Unfinished = NonNullable<Parameters<typeof getSubventionFunnelStep>[0]> & {
  duplicatedFrom: string | null;
};

/** Where to go on with an allowance. The grantees of a copy are looked at before its budget. */
export const resumeStep = (subvention: Unfinished): SubventionFunnelStep => {
  const step = getSubventionFunnelStep(subvention);
  return step === SubventionFunnelStep.BUDGET && subvention.duplicatedFrom
    ? SubventionFunnelStep.GRANTEES
    : step;
};
