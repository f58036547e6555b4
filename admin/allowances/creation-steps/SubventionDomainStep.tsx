/*
 * Loads the schemes, lets DomainChoice write the chosen id into this form, and saves that id on
 * the allowance. On submit, a kept answer is used first, and an update is sent only if there is
 * none; either way the allowance goes to onSuccess. Saving a new scheme also sends the reset
 * fields of the current step. Apart from that, an effect tracks the view after a short delay.
 */
import i18next from "i18next";
import { useEffect } from "react";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { useTracking } from "../../../core/analytics/useTracking";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Form } from "../../../ui/forms/Form";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useSubventionFunnelUpdateMutation,
  type SubventionFragment,
} from "../allowance-record/AllowanceRecord.generated";
import { StepCard } from "../funnel-frame/StepCard";
import { SubventionCreationBottomBar } from "../funnel-frame/SubventionCreationBottomBar";
import { taxationType } from "../funnel-state/benefitProperties";
import { getStepResetFields } from "../funnel-state/getStepResetFields";
import { useKeptStep } from "../funnel-state/useKeptStep";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { DomainChoice } from "./DomainChoice";
import { useSubventionSchemasQuery } from "./SubventionDomainStep.generated";

export interface DomainValues {
  /**
   * Undefined before a first choice, and "" after DomainChoice has changed tab.
   */
  domain?: string | undefined;
}

interface SubventionDomainStepProps {
  onBack: () => void;
  onSuccess: (subvention: SubventionFragment) => void;
  defaultValues: DomainValues;
}

/**
 * The same message is given twice because there are two ways to have no choice: undefined fails
 * the string check, and "" passes it but fails the minimum length.
 */
const schema = z.object({
  domain: z
    .string({ error: () => i18next.t("translation:SubventionDomainStep.domain.required") })
    .check(
      z.minLength(1, {
        error: () => i18next.t("translation:SubventionDomainStep.domain.required"),
      }),
    ),
});

const formId = "subvention-domain-step";
/**
 * In milliseconds. A view that ends sooner isn't tracked, because the effect's cleanup cancels the
 * timer.
 */
const viewDelay = 300;

/** Chooses the scheme that an allowance follows. */
export const SubventionDomainStep = ({
  onBack,
  onSuccess,
  defaultValues,
}: SubventionDomainStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionDomainStep" });
  const { track } = useTracking();
  const { state } = useSubventionFunnelState();
  // The step decides which fields the update resets, and the allowance says what to update.
  const { subvention, currentStep } = state;
  const { data, error, refetch } = useSubventionSchemasQuery();
  const [update] = useSubventionFunnelUpdateMutation();
  const readKept = useKeptStep();
  const tellFailure = useFunnelFailure(subvention?.id);
  const form = useSchemaForm<DomainValues>({
    validationSchema: schema,
    mode: "onChange",
    defaultValues,
  });
  const { isValid, isSubmitting } = useFormState({ control: form.control });

  const id = subvention?.id;
  // Worked out outside the effect so that it can be a dependency, and named as the event's
  // property so that it can be passed in shorthand.
  const benefit_taxation_type = taxationType(subvention);
  // Depends on the id and not on the whole allowance, so a new object with the same id doesn't by
  // itself track the view again. A change of id or type within the delay restarts the timer, and
  // only the last values are sent.
  useEffect(() => {
    // Without an allowance there is no view to report yet; the effect runs again once the id is
    // there.
    if (!id) return undefined;
    const timer = setTimeout(
      () => track("a_benefits_benefit-type-step_view", { benefit_taxation_type }),
      viewDelay,
    );
    return () => clearTimeout(timer);
  }, [benefit_taxation_type, id, track]);

  const submit = async ({ domain }: DomainValues, changed: DomainValues) => {
    // Narrows both values for the request; the schema has already refused an empty domain by this
    // point.
    if (!subvention || !domain) return;
    try {
      // Must come before the update: a kept allowance ends the submit here, so no request is sent
      // and no later step is reset.
      const kept = await readKept(changed);
      if (kept) return onSuccess(kept);
      // The scheme and the reset fields go in one update, so the allowance isn't saved with a new
      // scheme and the later steps' old choices.
      const answer = await update({
        variables: {
          subventionId: subvention.id,
          input: { subventionSchemaId: domain, ...getStepResetFields(currentStep) },
        },
      });
      const saved = answer.data?.subventionUpdate?.subvention;
      if (saved) onSuccess(saved);
    } catch (failure) {
      // Catches a failure of readKept as well as one of the update. The form keeps its value, so
      // the choice can be submitted again.
      tellFailure(failure);
    }
  };

  // Data is tested before the error, so a loaded list stays even if a later load fails.
  // DomainChoice mounts only with data, which its first tab needs, while the bottom bar is there
  // throughout and allows going back during loading.
  return (
    <Form id={formId} form={form} onValid={submit} className="flex flex-col gap-4">
      <StepCard heading={t("domain.label")} info={t("domain.tooltip")}>
        {data ? (
          <DomainChoice
            schemas={data.subventionSchemaPagination.nodes}
            chosenId={subvention?.subventionSchema?.id}
          />
        ) : error ? (
          <QueryError size="small" onRetry={refetch} />
        ) : (
          <PageLoader />
        )}
      </StepCard>
      <SubventionCreationBottomBar
        formId={formId}
        onBack={onBack}
        isValid={isValid}
        submitLoading={isSubmitting}
      />
    </Form>
  );
};
