import { useEffect, useEffectEvent, type Ref } from "react";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { DeltaEditorField } from "../../../ui/delta/DeltaEditorField";
import { Form, type FormHandle } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { TextField } from "../../../ui/forms/TextField";
import { useHoldTyped, type KeepTyped } from "../../../ui/forms/useHoldTyped";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import { PictureSelectStockField } from "../../../ui/uploads/PictureSelectStockField";
import { useUploads } from "../../../ui/uploads/useUploads";
import { AdminEventCreateBeforeRouteLeaveModal } from "../admin-event-service/EventLeaveModal";
import type { GatheringInformationsValues } from "../admin-event-service/gatheringEditFormValues";
import { EventAttachmentsField } from "./EventAttachmentsField";
import {
  gatheringInformationsSchema,
  type GatheringInformationsDraft,
} from "./gatheringInformationsSchema";

interface GatheringInformationsFormProps {
  defaultValues?: GatheringInformationsDraft | undefined;
  /** Hears which values were changed too. */
  onSubmit: (
    values: GatheringInformationsValues,
    changed: Partial<GatheringInformationsValues>,
    keepTyped: KeepTyped,
  ) => unknown;
  /** Reads a stored event anew. */
  read?: () => Promise<GatheringInformationsDraft | undefined>;
  onLeave?: (values: GatheringInformationsDraft) => void;
  /** Files on their way would be missing from the values. */
  onUploadingChange?: (isUploading: boolean) => void;
  /** Asks before unsaved changes are left. */
  LeaveQuestion?: typeof AdminEventCreateBeforeRouteLeaveModal;
  className?: string;
  ref?: Ref<FormHandle>;
}

const empty: GatheringInformationsDraft = {
  name: "",
  description: null,
  attachments: [],
  cover: null,
  maxTicketCount: null,
  needContactInformation: false,
};
const texts = "gathering:forms.gatheringInformations.fields";
const muted = { 1: <span className="font-normal text-neutral-medium" /> };

/** What an event is about. Its buttons belong to the screen around it. */
export const GatheringInformationsForm = ({
  defaultValues,
  onSubmit,
  read,
  onLeave,
  onUploadingChange,
  LeaveQuestion = AdminEventCreateBeforeRouteLeaveModal,
  className,
  ref,
}: GatheringInformationsFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringInformations" });
  const form = useSchemaForm({
    validationSchema: gatheringInformationsSchema(t),
    defaultValues: { ...empty, ...defaultValues },
  });
  const holdTyped = useHoldTyped(form);
  const correct = useCorrection(form, read);
  const { isDirty, isSubmitting } = useFormState({ control: form.control });

  const { isUploading, reportOf } = useUploads();
  const report = useEffectEvent((value: boolean) => onUploadingChange?.(value));
  useEffect(() => report(isUploading), [isUploading]);

  return (
    <Form
      ref={ref}
      form={form}
      onValid={async (values, changed) => {
        const keepTyped = holdTyped();
        const isChanged = Object.keys(changed).length > 0;
        const informations = isChanged ? await correct(values, changed) : values;
        if (informations) await onSubmit(informations, changed, keepTyped);
      }}
      onLeave={onLeave}
      className={cn("flex flex-col gap-6", className)}
    >
      <FormField name="name" label={t("fields.name.label")} required>
        <TextField autoComplete="off" placeholder={t("fields.name.placeholder")} />
      </FormField>
      <FormField name="description" label={t("fields.description.label")} required>
        <DeltaEditorField placeholder={t("fields.description.placeholder")} />
      </FormField>
      <EventAttachmentsField onUploadingChange={reportOf("attachments")} />
      <FormField name="cover" label={t("fields.cover.label")} required>
        <PictureSelectStockField
          uploadType="GATHERING_COVER"
          onUploadingChange={reportOf("cover")}
        />
      </FormField>
      <hr className="border-neutral-lighter" />
      <FormField
        name="maxTicketCount"
        label={<Translation i18nKey={`${texts}.maxTicketCount.label`} components={muted} />}
        note={
          <Translation i18nKey={`${texts}.maxTicketCount.note`} components={{ 1: <strong /> }} />
        }
      >
        <NumberInput />
      </FormField>
      <FormField name="needContactInformation">
        <Checkbox label={t("fields.needContactInformation.label")} />
      </FormField>
      <LeaveQuestion shouldPrompt={isDirty && !isSubmitting} />
    </Form>
  );
};
