/*
 * Picks the screen for the funnel's current step and fills it with what the allowance in the
 * funnel state already holds. Screens report back through callbacks: a saved step is dispatched as
 * STEP_SUCCESS with the new allowance, the way back as STEP_PREVIOUS, and the changed state then
 * decides what is rendered. The budget is the exception, as it stores the allowance and calls
 * onConfirmed instead. The first screen is imported directly, while the others are lazy and need a
 * Suspense boundary above.
 */
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useGuardedMove } from "../../../ui/navigation/LeaveGuardContext";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { SubventionCreationStep } from "../creation-steps/SubventionCreationStep";
import { getSubventionBudgetDefaults } from "../funnel-state/getSubventionBudgetDefaults";
import { getSubventionTypeDefaults } from "../funnel-state/getSubventionTypeDefaults";
import { SubventionFunnelStep, SubventionFunnelType } from "../funnel-state/subventionFunnel";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import {
  StoredGrantees,
  SubventionBudgetStep,
  SubventionDomainStep,
  SubventionTargetStep,
  SubventionTypeStep,
} from "./funnelScreens";
import { targetDefaults } from "./stepDefaults";

interface FunnelStepScreenProps {
  subventionId: string | undefined;
  /** The budget is set: only the validation is left. */
  onConfirmed: () => void;
}

/** The step that the funnel stands on, with what the allowance already holds of it. */
export const FunnelStepScreen = ({ subventionId, onConfirmed }: FunnelStepScreenProps) => {
  const {
    state: { currentStep, subvention },
    dispatch,
  } = useSubventionFunnelState();
  const company = useSelectedCompany();
  // The step sent along is the one this screen was rendered for, so the reducer learns which step
  // the payload answers.
  const onSuccess = (payload: SubventionFragment) =>
    dispatch({ type: "STEP_SUCCESS", step: currentStep, payload });
  const moveOn = useGuardedMove();
  // The dispatch is handed over rather than run, so the leave guard decides when the step changes.
  const onBack = () => moveOn(() => dispatch({ type: "STEP_PREVIOUS" }));

  switch (currentStep) {
    // Without an allowance the defaults are undefined; with one, isCustom decides between CUSTOM
    // and TEMPLATE.
    case SubventionFunnelStep.CREATION:
      return (
        <SubventionCreationStep
          subventionId={subventionId}
          onSuccess={onSuccess}
          defaultValues={
            subvention && {
              name: subvention.name,
              type: subvention.isCustom
                ? SubventionFunnelType.CUSTOM
                : SubventionFunnelType.TEMPLATE,
            }
          }
        />
      );
    case SubventionFunnelStep.DOMAIN:
      return (
        <SubventionDomainStep
          onBack={onBack}
          onSuccess={onSuccess}
          defaultValues={{ domain: subvention?.subventionSchema?.id }}
        />
      );
    case SubventionFunnelStep.TYPE: {
      const defaults = getSubventionTypeDefaults(company, subvention);
      return (
        <SubventionTypeStep
          onBack={onBack}
          onSuccess={onSuccess}
          defaultValues={{
            parentType: defaults.defaultParentType,
            type: defaults.defaultType,
            spendingModes: defaults.defaultSpendingModes,
          }}
        />
      );
    }
    case SubventionFunnelStep.TARGET:
      return (
        <SubventionTargetStep
          onBack={onBack}
          onSuccess={onSuccess}
          defaultValues={targetDefaults(subvention)}
        />
      );
    case SubventionFunnelStep.GRANTEES:
      return <StoredGrantees subventionId={subvention?.id} onBack={onBack} onSuccess={onSuccess} />;
    case SubventionFunnelStep.BUDGET:
    // CONFIRMED has no screen of its own: the budget stays in place behind the recap.
    case SubventionFunnelStep.CONFIRMED:
      return (
        <SubventionBudgetStep
          // Another format has other amounts.
          key={subvention?.type}
          onBack={onBack}
          onSuccess={(confirmed) => {
            // The allowance is stored before onConfirmed opens the recap, which draws from the
            // same state.
            dispatch({ type: "SET_SUBVENTION", subvention: confirmed });
            onConfirmed();
          }}
          defaultValues={getSubventionBudgetDefaults(subvention)}
        />
      );
    default:
      return null;
  }
};
