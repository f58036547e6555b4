import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { getSubventionFunnelStep } from "./getSubventionFunnelStep";
import type { SubventionFunnelStep } from "./subventionFunnel";

/**
 * Whether a step was answered before and is left as it was. Saved once more, it would take back what
 * somebody else has answered since, and clear the steps after it for nothing.
 */
export const isStepKept = (
  subvention: SubventionFragment,
  step: SubventionFunnelStep,
  changed: object,
): boolean => step < getSubventionFunnelStep(subvention) && !Object.keys(changed).length;
