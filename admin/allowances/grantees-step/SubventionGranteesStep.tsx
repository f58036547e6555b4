/*
 * Shows the form for the audience, the household members who count and the closing of the list,
 * and saves it to the allowance. The form starts from values its parent has converted, and the
 * parts below it read and write the same form. On submit the answers are first reconciled with a
 * fresh read of the allowance, then turned into the mutation's input, and the saved allowance goes
 * to the parent. What fails on that way ends in one handler.
 */
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { cohortKind } from "../../../features/targeting/audience/toAudienceInput";
import { CohortUserField } from "../../../features/targeting/editor/CohortUserField";
import { cn } from "../../../ui/cn";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { CheckboxGroup } from "../../../ui/forms/inputs/CheckboxGroup";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { StepCard } from "../funnel-frame/StepCard";
import { SubventionCreationBottomBar } from "../funnel-frame/SubventionCreationBottomBar";
import { benefitProperties } from "../funnel-state/benefitProperties";
import { useCurrentSubvention } from "../funnel-state/useCurrentSubvention";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { useTrackStepView } from "../funnel-state/useTrackStepView";
import { FrozenField } from "./FrozenField";
import { GranteesCount } from "./GranteesCount";
import { granteesInput } from "./granteesInput";
import { granteeTypes, granteeTypeTexts } from "./granteeTypeTexts";
import {
  subventionGranteesSchema,
  type SubventionGranteesFormValues,
} from "./subventionGranteesSchema";
import { useSubventionGranteesStepCohortUpdateMutation } from "./SubventionGranteesStep.generated";

/**
 * The two answers about closing the list are missing here, so they are not taken over from the
 * stored allowance.
 */
type StoredGrantees = Pick<SubventionGranteesFormValues, "cohort" | "grantees">;

interface SubventionGranteesStepProps {
  subventionId: string | undefined;
  onBack: () => void;
  /**
   * Gets the allowance as the mutation returned it, not the values of the form.
   */
  onSuccess: (subvention: SubventionFragment) => void;
  defaultValues: StoredGrantees;
  /**
   * Must convert in the same way as was done for `defaultValues`, since it is applied to the
   * allowance read again on submit.
   */
  toValues: (subvention: SubventionFragment) => StoredGrantees;
  className?: string;
}

/**
 * Goes both to the form and to the bottom bar, so that the bar's button can name the form it
 * submits.
 */
const formId = "subvention-grantees-step";
/**
 * Kept outside the component, so that each render passes on the same array.
 */
const hiddenProofs = ["schoolCertificate_issueDate"];

/** Chooses who is given an allowance, and who counts in their households. */
export const SubventionGranteesStep = ({
  subventionId,
  onBack,
  onSuccess,
  defaultValues,
  toValues,
  className,
}: SubventionGranteesStepProps) => {
  const { t } = useTranslation("translation");
  const {
    state: { subvention },
  } = useSubventionFunnelState();
  const [update] = useSubventionGranteesStepCohortUpdateMutation();
  const readAgain = useCurrentSubvention(subventionId ?? "");
  const tellFailure = useFunnelFailure(subventionId);
  // The day starts as null unless the defaults bring one, and `frozen` gets no value at all. The
  // schema accepts nothing but a boolean there, so the form can't be sent before that question is
  // answered.
  const form = useSchemaForm<SubventionGranteesFormValues>({
    validationSchema: subventionGranteesSchema,
    defaultValues: { frozenAt: null, ...defaultValues },
  });
  // Compares the submitted values with what is stored by now. The third argument gives a
  // comparison of its own for the cohort, through cohortKind.
  const correct = useCorrection(
    form,
    async () => {
      const stored = await readAgain();
      // The stored cohort travels along in its raw form as `audience`, because submit may have to
      // send it back unchanged, which the converted form value would not allow.
      return { ...toValues(stored), audience: stored.cohort };
    },
    { cohort: cohortKind },
  );
  const { isSubmitting } = useFormState({ control: form.control });
  // The properties are a new object at each render, which runs the hook's effect again, but its
  // ref lets the event through once. The empty object is never sent: the hook waits until there is
  // an allowance.
  useTrackStepView(
    "a_benefits_eligible-users-step_view",
    subvention ? { ...benefitProperties(subvention) } : {},
  );

  const submit = async (
    values: SubventionGranteesFormValues,
    changed: Partial<SubventionGranteesFormValues>,
  ) => {
    // Without an id there is nothing to update, so the submission ends here with no message.
    if (!subventionId) return;
    try {
      const correction = await correct(values, changed);
      // No correction means that nothing is to be saved now. The step stays open, and neither
      // success nor failure is reported from here.
      if (!correction) return;
      // The second argument decides which audience is sent. If the user touched the cohort, null
      // makes the form's value count; if only the grantee types changed, for instance, the
      // audience just read goes back as it is.
      const input = granteesInput(correction, "cohort" in changed ? null : correction.audience);
      const { data } = await update({ variables: { subventionId, input } });
      const saved = data?.subventionUpdate?.subvention;
      // An answer without an allowance counts as a failure: the error is caught just below, so the
      // funnel doesn't move on with nothing.
      if (!saved) throw new Error("Unable to retrieve cohort after update");
      onSuccess(saved);
    } catch (error) {
      tellFailure(error);
    }
  };

  return (
    <Form id={formId} form={form} onValid={submit} className={cn("flex flex-col gap-4", className)}>
      <StepCard
        heading={t("SubventionGranteesStep.step.label")}
        info={t("SubventionGranteesStep.step.infos")}
      >
        <FormField name="cohort">
          <CohortUserField hiddenProofFileTypesCriterias={hiddenProofs} />
        </FormField>
        <div className="grid gap-6 md:grid-cols-2 md:gap-0">
          <FormField
            name="grantees"
            label={t("SubventionGranteesStep.granteesTypes.label")}
            note={t("SubventionGranteesStep.granteesTypes.note")}
            className="md:pr-8"
          >
            <CheckboxGroup
              items={granteeTypes.map((value) => ({ value, label: t(granteeTypeTexts[value]) }))}
            />
          </FormField>
          <div className="border-neutral-lighter max-md:border-t max-md:pt-6 md:border-l md:pl-8">
            <FrozenField />
          </div>
        </div>
        <GranteesCount />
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
