/*
 * Edits the audience of an event and shows a preview of it while it is being changed. The watched
 * values feed the preview, the warning and the freeze switch, which appears only for an audience
 * chosen by filter. On submit, changed values first pass through `correct`, are then cut down to
 * what their mode uses, and go to `onSubmit` with the list of changes. The event wizard and the
 * screen for a stored event both use it; only the latter passes `read`.
 */
import type { Ref } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { Form, type FormHandle } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { useHoldTyped, type KeepTyped } from "../../../ui/forms/useHoldTyped";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { audienceKind } from "../../targeting/audience/audienceKind";
import { CohortUserField } from "../../targeting/editor/CohortUserField";
import { CohortUserPreview } from "../../targeting/recipients-preview/CohortUserPreview";
import { CohortWarningBanner } from "../../targeting/recipients-preview/CohortWarningBanner";
import { defaultCohortAdditionalFilters } from "../../targeting/recipients-preview/defaultCohortAdditionalFilters";
import { AdminEventCreateBeforeRouteLeaveModal } from "../admin-event-service/EventLeaveModal";
import type { GatheringAccessFormValues } from "../admin-event-service/gatheringEditFormValues";
import { cohortToGatheringAccess } from "../event-access-filter/cohortToGatheringAccess";
import { gatheringAccessSchema, toSubmitted } from "./gatheringAccessSchema";
import { GatheringFreezeAccessSwitch } from "./GatheringFreezeAccessSwitch";

/**
 * Built once outside the component, so that each render hands over the same object.
 */
const kinds = { cohort: audienceKind(cohortToGatheringAccess) };

interface GatheringAccessFormProps {
  defaultValues: GatheringAccessFormValues;
  /** Hears which values were changed too. */
  onSubmit: (
    values: GatheringAccessFormValues,
    changed: Partial<GatheringAccessFormValues>,
    keepTyped: KeepTyped,
  ) => unknown;
  /** Reads the access of a stored event anew. */
  read?: () => Promise<GatheringAccessFormValues | undefined>;
  /** Asks before unsaved changes are left. */
  LeaveQuestion?: typeof AdminEventCreateBeforeRouteLeaveModal;
  className?: string;
  ref?: Ref<FormHandle>;
}

/** Who may see an event, and how many people that is. Its buttons belong to the screen around it. */
export const GatheringAccessForm = ({
  defaultValues,
  onSubmit,
  read,
  LeaveQuestion = AdminEventCreateBeforeRouteLeaveModal,
  className,
  ref,
}: GatheringAccessFormProps) => {
  const { id: companyId } = useSelectedCompany();
  // The company is added to the audience for the fields to work with. It is not submitted:
  // `toSubmitted` builds a new cohort without it.
  const form = useSchemaForm({
    validationSchema: gatheringAccessSchema,
    defaultValues: { ...defaultValues, cohort: { ...defaultValues.cohort, companyId } },
  });
  const holdTyped = useHoldTyped(form);
  const correct = useCorrection(form, read, kinds);
  // Both decide about the question on leaving: unsaved changes raise it, but not during a submit,
  // when `onSubmit` may itself lead to another page.
  const { isDirty, isSubmitting } = useFormState({ control: form.control });
  const { cohort, frozen } = useWatch({ control: form.control }) as GatheringAccessFormValues;
  const isTargeted = cohort.mode === "FILTER";
  // `frozen` can still be true from an earlier filter after the mode was switched, so it counts
  // only together with the mode "FILTER".
  const isFrozen = isTargeted && frozen === true;

  return (
    <Form
      ref={ref}
      form={form}
      onValid={async (values, changed) => {
        // Taken before the wait below, so that it starts from the form as it was submitted and not
        // from what is typed while `correct` runs.
        const keepTyped = holdTyped();
        const isChanged = Object.keys(changed).length > 0;
        // An unchanged form has nothing to correct and goes on with its own values.
        const access = isChanged ? await correct(values, changed) : values;
        // No corrected access means that this submit ends here, and `onSubmit` does not hear of
        // it.
        if (!access) return;
        const { storedFilter } = access;
        // `toSubmitted` leaves `storedFilter` out, and it is put back only when the audience was
        // not touched. If only `frozen` was switched, `changed` has no "cohort" and the stored
        // filter goes along; once the audience is edited, the old filter must not travel with the
        // new one.
        const untouched = "cohort" in changed ? {} : { storedFilter };
        await onSubmit({ ...toSubmitted(access), ...untouched }, changed, keepTyped);
      }}
      className={cn("flex flex-col gap-4", className)}
    >
      <FormField name="cohort">
        <CohortUserField storedIn="event" />
      </FormField>
      {isTargeted && (
        <FormField name="frozen">
          <GatheringFreezeAccessSwitch />
        </FormField>
      )}
      <CohortUserPreview
        value={cohort}
        frozen={isFrozen}
        additionalFilters={defaultCohortAdditionalFilters(companyId)}
        cohortExportFeature="gathering"
      />
      <CohortWarningBanner value={cohort} frozen={isFrozen} />
      <LeaveQuestion shouldPrompt={isDirty && !isSubmitting} />
    </Form>
  );
};
