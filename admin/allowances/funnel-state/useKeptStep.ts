import { getSubventionFunnelStep } from "./getSubventionFunnelStep";
import { isSameAllowance } from "./isSameAllowance";
import { reachableStep } from "./reachableStep";
import { SubventionFunnelStep } from "./subventionFunnel";
import { useSubventionFunnelState } from "./subventionFunnelStateContext";
import { useCurrentSubvention } from "./useCurrentSubvention";

/**
 * Gives the allowance as it is stored, if the current step was answered before and is left as it was.
 * Saved once more, the step would take back what somebody else has answered since, and clear the steps
 * after it for nothing. What the funnel holds may be old: the answer to a later step's save may be lost.
 */
export const useKeptStep = () => {
  const {
    state: { subvention, currentStep },
  } = useSubventionFunnelState();
  const readAgain = useCurrentSubvention(subvention?.id ?? "");
  return async (changed: object) => {
    const step = Math.min(currentStep, SubventionFunnelStep.BUDGET);
    if (!subvention || step >= getSubventionFunnelStep(subvention) || Object.keys(changed).length)
      return undefined;
    const current = await readAgain();
    // Somebody else has changed an earlier step, which cleared this one.
    if (reachableStep(current, SubventionFunnelStep.CONFIRMED) <= step) return undefined;
    // The same object tells the funnel that there is nothing new to look at.
    return isSameAllowance(current, subvention) ? subvention : current;
  };
};
