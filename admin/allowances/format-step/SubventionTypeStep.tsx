/*
 * Asks whether an allowance is an amount or a lower price, and saves the answer to the allowance.
 * The form holds parentType, which decides whether SpendingModes or DiscountKinds is shown, and
 * type and spendingModes, which those two read and write through the form's context. Once the
 * values are valid, submit either hands on what readKept returns or sends an update, and onSuccess
 * gets the resulting allowance either way. Which boxes can be chosen depends on the allowance's
 * scheme and the company's features.
 */
import i18next from "i18next";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import type { SubventionSpendingMode, SubventionType } from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Form } from "../../../ui/forms/Form";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useSubventionFunnelUpdateMutation,
  type SubventionFragment,
} from "../allowance-record/AllowanceRecord.generated";
import { SelectionBox } from "../funnel-frame/SelectionBox";
import { StepCard } from "../funnel-frame/StepCard";
import { SubventionCreationBottomBar } from "../funnel-frame/SubventionCreationBottomBar";
import { taxationType } from "../funnel-state/benefitProperties";
import { getStepResetFields } from "../funnel-state/getStepResetFields";
import type { ParentType } from "../funnel-state/getSubventionTypeDefaults";
import { useKeptStep } from "../funnel-state/useKeptStep";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { useTrackStepView } from "../funnel-state/useTrackStepView";
import { DiscountKinds } from "./DiscountKinds";
import { SpendingModes } from "./SpendingModes";

/**
 * parentType is only the upper choice on the screen and is not sent; type is what gets saved. The
 * type FUND belongs to the parent FUND, the three price kinds to DISCOUNT.
 */
export interface SubventionTypeValues {
  parentType: ParentType;
  type: SubventionType;
  spendingModes: SubventionSpendingMode[];
}

interface SubventionTypeStepProps {
  onBack: () => void;
  onSuccess: (subvention: SubventionFragment) => void;
  defaultValues: Omit<SubventionTypeValues, "type"> & { type: SubventionType | undefined };
}

/**
 * The message is a function so that it is looked up when a check fails, not when this module
 * loads, and so follows the language then in use. It serves both a missing list and an empty one.
 */
const noMode = { error: () => i18next.t("translation:SubventionTypeStep.spendingModes.required") };

const schema = z.object({
  parentType: z.enum(["FUND", "DISCOUNT"]),
  type: z.enum(["FUND", "DISCOUNT_AMOUNT", "DISCOUNT_PERCENTAGE", "FIXED_PRICE"], {
    error: () => i18next.t("translation:SubventionTypeStep.format.required"),
  }),
  spendingModes: z
    .array(z.enum(["APP", "REIMBURSEMENT", "REFUND"]), noMode)
    .check(z.minLength(1, noMode)),
});

const formId = "subvention-type-step";
const validated = { shouldDirty: true, shouldValidate: true };

/** How grantees receive an allowance: as an amount, or as a lower price. */
export const SubventionTypeStep = ({
  onBack,
  onSuccess,
  defaultValues,
}: SubventionTypeStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionTypeStep" });
  const { features } = useSelectedCompany();
  const {
    state: { currentStep, subvention },
  } = useSubventionFunnelState();
  const [update] = useSubventionFunnelUpdateMutation();
  const readKept = useKeptStep();
  const tellFailure = useFunnelFailure(subvention?.id);
  const form = useSchemaForm<SubventionTypeValues>({
    validationSchema: schema,
    mode: "onChange",
    defaultValues: { ...defaultValues, type: defaultValues.type ?? "FUND" },
  });
  // The control is passed by hand because this component stands above the Form that gives its
  // children their context.
  const { isSubmitting } = useFormState({ control: form.control });
  const parentType = useWatch({ control: form.control, name: "parentType" });
  useTrackStepView("a_benefits_benefit-format-step_view", {
    benefit_taxation_type: taxationType(subvention),
  });

  const allowed = subvention?.subventionSchema?.type;
  // Without a list of types from the scheme nothing is blocked; with a list of only FUND,
  // DISCOUNT_AMOUNT is blocked.
  const isBlocked = (type: SubventionType) => Boolean(allowed && !allowed.includes(type));
  // The two lower fields are reset along with the family, or a type of the other family would stay
  // behind and be saved. DISCOUNT gives DISCOUNT_AMOUNT with APP; FUND gives an empty list, so a
  // mode has to be ticked before the form is valid.
  const choose = (family: ParentType) => () => {
    const isFund = family === "FUND";
    form.setValue("type", isFund ? "FUND" : "DISCOUNT_AMOUNT", validated);
    form.setValue("parentType", family, validated);
    form.setValue("spendingModes", isFund ? [] : ["APP"], validated);
  };

  const submit = async (
    { type, spendingModes }: SubventionTypeValues,
    changed: Partial<SubventionTypeValues>,
  ) => {
    if (!subvention) return;
    try {
      const kept = await readKept(changed);
      if (kept) return onSuccess(kept);
      // The reset fields are spread last, so they win over type and spendingModes should they name
      // the same key.
      const { data } = await update({
        variables: {
          subventionId: subvention.id,
          input: {
            type,
            spendingModes: type === "DISCOUNT_AMOUNT" ? ["APP"] : spendingModes,
            ...getStepResetFields(currentStep),
          },
        },
      });
      // The funnel takes its next state from the saved allowance, so the step moves on only when
      // the answer holds one.
      const saved = data?.subventionUpdate?.subvention;
      if (saved) onSuccess(saved);
    } catch (error) {
      tellFailure(error);
    }
  };

  return (
    <Form id={formId} form={form} onValid={submit} className="flex flex-col gap-4">
      <StepCard heading={t("format.label")} info={t("format.info")}>
        <div role="radiogroup" aria-label={t("format.label")} className="grid gap-4 lg:grid-cols-2">
          <SelectionBox
            type="radio"
            id="cagnotte"
            name="parentType"
            title={t("type.cagnotte.label")}
            description={t("type.cagnotte.description")}
            tooltip={t("type.cagnotte.tooltip")}
            selected={parentType === "FUND"}
            disabled={isBlocked("FUND") || !features.subventionsFund}
            onClick={choose("FUND")}
          />
          <SelectionBox
            type="radio"
            id="price"
            name="parentType"
            title={t("type.priceReduction.label")}
            description={t("type.priceReduction.description")}
            tooltip={t("type.priceReduction.tooltip")}
            selected={parentType === "DISCOUNT"}
            disabled={isBlocked("DISCOUNT_AMOUNT") || !features.subventionsDiscount}
            onClick={choose("DISCOUNT")}
          />
        </div>
        <hr className="border-neutral-lighter" />
        {parentType === "FUND" ? <SpendingModes /> : <DiscountKinds />}
      </StepCard>
      <SubventionCreationBottomBar
        formId={formId}
        onBack={onBack}
        isValid
        submitLoading={isSubmitting}
      />
    </Form>
  );
};
