/*
 * Shows the last inputs of an allowance and confirms it on the server. The defaults fill one form,
 * which the period, the amounts and the simulator share. On submit, pending changes are read back
 * first, then the budget is confirmed, and the confirmed allowance is handed to onSuccess. If the
 * allowance turns out to differ from the one in the funnel state, the state is replaced and the
 * funnel moves to a step that can be reached, instead of going on.
 */
import i18next from "i18next";
import { useFormState, useWatch, type Control } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { toast } from "../../../core/notices/toasts";
import { Form } from "../../../ui/forms/Form";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Text } from "../../../ui/text/Text";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { granteeAmount } from "../allowance-record/granteeAmount";
import { SubventionBudgetSimulator } from "../budget-simulator/SubventionBudgetSimulator";
import { StepCard } from "../funnel-frame/StepCard";
import { SubventionCreationBottomBar } from "../funnel-frame/SubventionCreationBottomBar";
import { benefitProperties } from "../funnel-state/benefitProperties";
import type { SubventionBudgetDefaults } from "../funnel-state/getSubventionBudgetDefaults";
import { isSameAllowance } from "../funnel-state/isSameAllowance";
import { reachableStep } from "../funnel-state/reachableStep";
import { SubventionFunnelStep } from "../funnel-state/subventionFunnel";
import { useCurrentSubvention } from "../funnel-state/useCurrentSubvention";
import { useKeptStep } from "../funnel-state/useKeptStep";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { useTrackStepView } from "../funnel-state/useTrackStepView";
import { BudgetAmounts } from "./BudgetAmounts";
import { budgetInput } from "./budgetInput";
import { BudgetPeriod } from "./BudgetPeriod";
import { subventionBudgetSchema, type SubventionBudgetFormValues } from "./subventionBudgetSchema";
import { useSubventionConfirmMutation } from "./SubventionBudgetStep.generated";

interface SubventionBudgetStepProps {
  onBack: () => void;
  /**
   * Called with the allowance as the server returned it, either from the confirmation or because
   * it was confirmed already.
   */
  onSuccess: (subvention: SubventionFragment) => void;
  defaultValues: SubventionBudgetDefaults;
}

/**
 * Shared by the form and the bottom bar, so that the bar can refer to the form it submits.
 */
const formId = "subvention-budget-step";

/** What is being typed, with what it would cost. */
const TypedBudget = ({ control }: { control: Control<SubventionBudgetFormValues> }) => {
  // Watching all values here keeps the rendering on every keystroke within this small component;
  // the step itself doesn't subscribe to them.
  const values = useWatch({ control });
  // A fixed price has no amount per grantee (granteeAmount gives 0 for it), so its maxBudget is
  // passed as the total. Other formats leave the total undefined.
  return (
    <SubventionBudgetSimulator
      granteeAmountValue={granteeAmount(values.subventionType, values)}
      totalAmount={values.subventionType === "FIXED_PRICE" ? (values.maxBudget ?? 0) : undefined}
    />
  );
};

/** The period and the amounts of an allowance: with them it is complete. */
export const SubventionBudgetStep = ({
  onBack,
  onSuccess,
  defaultValues,
}: SubventionBudgetStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetStep" });
  const {
    state: { subvention },
    dispatch,
  } = useSubventionFunnelState();
  const [confirm] = useSubventionConfirmMutation();
  const readKept = useKeptStep();
  // Hooks must run on every render, so these are set up even without an allowance; submit returns
  // early in that case.
  const readAgain = useCurrentSubvention(subvention?.id ?? "");
  const tellFailure = useFunnelFailure(subvention?.id);
  // defaultValues alone would count only at the first render. Passing them as `values` too makes
  // the form take over defaults that change later.
  const form = useSchemaForm<SubventionBudgetFormValues>({
    validationSchema: subventionBudgetSchema,
    mode: "onChange",
    defaultValues,
    // The recap above may have read what a colleague has changed.
    values: defaultValues,
  });
  const { isSubmitting } = useFormState({ control: form.control });
  useTrackStepView(
    "a_benefits_dates-amounts-step_view",
    subvention ? { ...benefitProperties(subvention), benefit_periodicity_type: "" } : {},
  );

  /** Whether another administrator's changes are why the budget doesn't fit: they are looked at first. */
  const showChanged = async (known: SubventionFragment) => {
    // If reading fails, the known allowance is compared with itself, so the caller can carry on
    // with its own outcome.
    const current = await readAgain().catch(() => known);
    if (isSameAllowance(current, known)) return false;
    // The fresh allowance is stored before the step changes, and the step is worked out from that
    // same allowance, so both belong together.
    dispatch({ type: "SET_SUBVENTION", subvention: current });
    dispatch({ type: "STEP_GO_TO", step: reachableStep(current, SubventionFunnelStep.BUDGET) });
    toast.info(i18next.t("translation:SubventionSummary.changed"));
    return true;
  };

  // The order matters: what is kept is settled first, then compared, then confirmed. Confirming
  // earlier could put the budget on an allowance that the administrator hasn't seen.
  const submit = async (
    values: SubventionBudgetFormValues,
    changed: Partial<SubventionBudgetFormValues>,
  ) => {
    if (!subvention) return;
    try {
      const kept = await readKept(changed);
      // Nothing is left to send, so a second confirmation is avoided.
      if (kept?.state === "CONFIRMED") return onSuccess(kept);
      // A change to an earlier step may have made it a draft again: what shows here is confirmed anew.
      if (kept && kept !== subvention && (await showChanged(subvention))) return;
      // Only budgetInput decides what is sent; amounts typed for another format stay in the form.
      const { data } = await confirm({
        variables: { subventionId: subvention.id, input: budgetInput(values) },
      });
      const confirmed = data?.subventionConfirm?.subvention;
      if (!confirmed) return;
      // The form stays under the recap that comes now.
      form.reset(values);
      // Comes after the reset, so the values just confirmed are already the form's new starting
      // point when the recap takes over.
      onSuccess(confirmed);
    } catch (error) {
      // Only a validation error is worth another read. If that finds a change, showChanged has
      // already told the user and the error is dropped; in every other case the failure itself is
      // told.
      if (!hasErrorCode(error, "validation-error") || !(await showChanged(subvention)))
        tellFailure(error);
    }
  };

  return (
    <Form id={formId} form={form} onValid={submit} className="flex flex-col gap-4">
      <StepCard heading={t("label")} info={t("info")}>
        <div className="grid gap-8 lg:grid-cols-[minmax(0,1fr)_20rem]">
          <div className="flex flex-col gap-8">
            <BudgetPeriod />
            {subvention?.type && (
              <div className="flex flex-col gap-4">
                <Text type="heading-4" as="h3">
                  {t("budget.label")}
                </Text>
                <BudgetAmounts type={subvention.type} />
              </div>
            )}
          </div>
          <TypedBudget control={form.control} />
        </div>
      </StepCard>
      <SubventionCreationBottomBar
        formId={formId}
        onBack={onBack}
        isValid
        labelNext={t("summary.submit")}
        submitLoading={isSubmitting}
      />
    </Form>
  );
};
