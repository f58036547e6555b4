import { useFormState } from "react-hook-form";
import { Form } from "../../../ui/forms/Form";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useSubventionFunnelUpdateMutation,
  type SubventionFragment,
} from "../allowance-record/AllowanceRecord.generated";
import { SubventionCreationBottomBar } from "../funnel-frame/SubventionCreationBottomBar";
import { taxationType } from "../funnel-state/benefitProperties";
import { getStepResetFields } from "../funnel-state/getStepResetFields";
import { useKeptStep } from "../funnel-state/useKeptStep";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { useTrackStepView } from "../funnel-state/useTrackStepView";
import { InAppTarget } from "./InAppTarget";
import { RefundTarget } from "./RefundTarget";
import { subventionTargetSchema, type SubventionTargetValues } from "./subventionTargetSchema";
import { targetInput } from "./targetInput";

interface SubventionTargetStepProps {
  onBack: () => void;
  onSuccess: (subvention: SubventionFragment) => void;
  defaultValues: Omit<SubventionTargetValues, "campaignText" | "hasRefund">;
}

const formId = "subvention-target-step";

/** What an allowance pays for: articles of the shop, expenses that are paid back, or both. */
export const SubventionTargetStep = ({
  onBack,
  onSuccess,
  defaultValues,
}: SubventionTargetStepProps) => {
  const {
    state: { currentStep, subvention },
  } = useSubventionFunnelState();
  const [update] = useSubventionFunnelUpdateMutation();
  const readKept = useKeptStep();
  const tellFailure = useFunnelFailure(subvention?.id);
  const modes = subvention?.spendingModes ?? [];
  const hasRefund = modes.includes("REIMBURSEMENT");
  const form = useSchemaForm<SubventionTargetValues>({
    validationSchema: subventionTargetSchema,
    mode: "onChange",
    defaultValues: { ...defaultValues, campaignText: "", hasRefund },
  });
  const { isSubmitting } = useFormState({ control: form.control });
  useTrackStepView("a_benefits_categories-step_view", {
    benefit_taxation_type: taxationType(subvention),
    benefit_format_type: subvention?.type ?? "",
    benefit_spending_type: modes.join(", "),
  });

  const submit = async (
    values: SubventionTargetValues,
    changed: Partial<SubventionTargetValues>,
  ) => {
    if (!subvention) return;
    try {
      const kept = await readKept(changed);
      if (kept) return onSuccess(kept);
      const { data } = await update({
        variables: {
          subventionId: subvention.id,
          input: { ...targetInput(values), ...getStepResetFields(currentStep) },
        },
      });
      const saved = data?.subventionUpdate?.subvention;
      if (saved) onSuccess(saved);
    } catch (error) {
      tellFailure(error);
    }
  };

  return (
    <Form id={formId} form={form} onValid={submit} className="flex flex-col gap-4">
      {modes.includes("APP") && <InAppTarget />}
      {hasRefund && <RefundTarget />}
      <SubventionCreationBottomBar
        formId={formId}
        onBack={onBack}
        isValid
        submitLoading={isSubmitting}
      />
    </Form>
  );
};
