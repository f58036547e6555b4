/*
 * Holds the fields common to creating and editing a segment: its name, the builder of its targets
 * and a preview of them. Builder and preview share one selection, bound to the form's control, so
 * a choice made in the first reaches the second. A valid submit runs the caller's onSubmit, and a
 * rejection ends here as an error at the name or as a toast. Once mounted, the form fetches code
 * that is needed only later.
 */
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { whenIdle } from "../../../core/timing/whenIdle";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { UserSegmentBuilder } from "../segment-builder/UserSegmentBuilder";
import { UserSegmentTargetsPreview } from "../segment-targets-preview/UserSegmentTargetsPreview";
import type { SegmentFormValues } from "./segmentFormSchema";
import { useSegmentSelection } from "./useSegmentSelection";

/** Brings what a press will open: it then does at once, and without a network too. */
const fetchParts = async () => {
  // Leaves the first drawing and its requests ahead of these downloads.
  await whenIdle();
  // Never rejects, so a failed download raises no error while nobody has asked for the part. The
  // first module is the one that the builder imports lazily.
  await Promise.allSettled([
    import("../segment-builder/UserSegmentCriteriaList"),
    import("../segment-targets-preview/TargetsPanel"),
  ]);
};

interface UserSegmentFormProps {
  form: SchemaForm<SegmentFormValues>;
  /** The group of this screen's texts. */
  texts: "userSegmentCreateForm" | "userSegmentIdSettingsView";
  submitText: string;
  /** Said of any failure that no field explains. */
  failureText: string;
  /**
   * The settings set it, as they stay on their page after a save; the create screen leaves it
   * false because it navigates away.
   */
  staysAfterSaving?: boolean;
  /**
   * Has to reject on failure, as a resolved promise passes for a saved segment. The changed fields
   * may be ignored, as the create screen does.
   */
  onSubmit: (values: SegmentFormValues, changed: Partial<SegmentFormValues>) => Promise<unknown>;
}

/** The name of a segment and whom it targets. */
export const UserSegmentForm = ({
  form,
  texts,
  submitText,
  failureText,
  staysAfterSaving = false,
  onSubmit,
}: UserSegmentFormProps) => {
  // The prefix varies with the screen, so both groups of texts need the same keys under
  // fields.name: label, note and errors.nameAlreadyExists.
  const { t } = useTranslation("userSegment", { keyPrefix: `${texts}.fields.name` });
  const selection = useSegmentSelection(form.control);

  // With void the promise isn't returned, where an effect expects a cleanup function or nothing.
  useMountEffect(() => void fetchParts());

  const submit = async (values: SegmentFormValues, changed: Partial<SegmentFormValues>) => {
    try {
      await onSubmit(values, changed);
    } catch (error) {
      // A name in use can be put right in its field, so the message goes there along with the
      // focus. For any other error the caller's general text has to do.
      matchApiError(error, {
        USER_SEGMENT_NAME_ALREADY_EXISTS: () =>
          form.setError(
            "name",
            { type: "nameAlreadyExists", message: t("errors.nameAlreadyExists") },
            { shouldFocus: true },
          ),
        default: () => toast.error(failureText),
      });
    }
  };

  // The question, the name field and the submit button are given no form and so have to stand
  // inside Form, while builder and preview work from the selection passed to them.
  return (
    <Form form={form} onValid={submit} className="flex w-full max-w-180 flex-col gap-6">
      <UnsavedFormQuestion staysAfterSaving={staysAfterSaving} />
      <FormField name="name" label={t("label")} note={t("note")} required>
        <TextField autoComplete="off" />
      </FormField>
      <UserSegmentBuilder {...selection} />
      <UserSegmentTargetsPreview {...selection} />
      <SubmitButton className="self-end max-md:w-full">{submitText}</SubmitButton>
    </Form>
  );
};
