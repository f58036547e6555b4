import { useState } from "react";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { WysiwygField } from "../../../ui/wysiwyg/WysiwygField";
import { CohortExportFeature } from "../../targeting/recipients-preview/cohortExportFeature";
import { AttachmentsField } from "../content-form/AttachmentsField";
import { AudienceFields } from "../content-form/AudienceFields";
import { PublicationCoverField } from "./PublicationCoverField";
import { publicationFormSchema, type PublicationFormValues } from "./publicationFormSchema";

interface PublicationFormProps {
  /** The stored post; without it, a new one is written. */
  publication?: PublicationFormValues;
  /** A post about a document has neither attachments nor a cover of its own. */
  isAboutDocument?: boolean;
  noCohort?: boolean;
  /** The form is busy until this settles. */
  onSuccess: (values: PublicationFormValues, state: { isDirty: boolean }) => Promise<void>;
  onCancel: () => void;
}

const empty: PublicationFormValues = {
  title: "",
  descriptionHTML: "",
  attachments: [],
  cover: null,
  cohort: { mode: "ALL" },
};

export const PublicationForm = ({
  publication,
  isAboutDocument = false,
  noCohort = false,
  onSuccess,
  onCancel,
}: PublicationFormProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.publicationForm" });
  const [isUploading, setIsUploading] = useState(false);
  const form = useSchemaForm({
    validationSchema: publicationFormSchema(t),
    defaultValues: publication ?? empty,
  });
  const { isDirty, errors } = useFormState({ control: form.control });

  return (
    <Form
      form={form}
      onValid={(values) => onSuccess(values, { isDirty })}
      className="flex flex-col gap-5"
    >
      <Card className="flex flex-col gap-6">
        <FormField name="title" label={t("fields.title.label")} required>
          <TextField placeholder={t("fields.title.placeholder")} className="w-full" />
        </FormField>
        <FormField name="descriptionHTML" label={t("fields.description.label")} required>
          <WysiwygField
            defaultValue={publication?.descriptionHTML ?? ""}
            className={cn(
              "w-full rounded-lg border border-neutral-light",
              errors.descriptionHTML && "border-error",
            )}
          />
        </FormField>
        {!isAboutDocument && (
          <AttachmentsField
            form="publicationForm"
            uploadType="PUBLICATION_ATTACHMENT"
            onUploadingChange={setIsUploading}
          />
        )}
      </Card>
      {!(isAboutDocument && noCohort) && (
        <Card className="flex flex-col gap-6">
          {!isAboutDocument && <PublicationCoverField />}
          {!noCohort && (
            <AudienceFields
              form="publicationForm"
              exportFeature={CohortExportFeature.PUBLICATION}
            />
          )}
        </Card>
      )}
      <div className="flex flex-wrap justify-end gap-3 max-sm:*:flex-1">
        <Button variant="stroke" color="neutral" onClick={onCancel}>
          {t("buttons.cancel")}
        </Button>
        <SubmitButton disabled={isUploading}>
          {publication ? t("buttons.update") : t("buttons.create")}
        </SubmitButton>
      </div>
      <UnsavedFormQuestion />
    </Form>
  );
};
