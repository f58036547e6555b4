import type { ReactNode } from "react";
import { useFormState, type FieldValues, type Path } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useHoldTyped, type KeepTyped } from "../../../ui/forms/useHoldTyped";
import { useOvertakenText } from "../../../ui/forms/useOvertakenText";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { useUploads } from "../../../ui/uploads/useUploads";
import { WysiwygField } from "../../../ui/wysiwyg/WysiwygField";
import { AttachmentsField } from "./AttachmentsField";
import { AudienceFields } from "./AudienceFields";
import { CoverField } from "./CoverField";

/** What administrators write; each has texts of its own. */
export type ContentName = "article" | "publication";

export interface SubmitState<Input, Output> {
  /** The rest stays as it is by now: another administrator may have gone on with it. */
  changed: Partial<Output>;
  /** What the form began with. */
  initial: Input;
  keepTyped: KeepTyped;
}

interface ContentFormProps<Input extends FieldValues, Output> {
  content: ContentName;
  /** Holds a title, attachments, a cover and a cohort besides its text. */
  form: SchemaForm<Input, unknown, Output>;
  textField: Path<Input> & keyof Output;
  /** Reads the stored text anew; what is written for the first time has none. */
  readText: (() => Promise<unknown>) | undefined;
  hasFiles?: boolean;
  hasAudience?: boolean;
  /** The form is busy until this settles. */
  onSuccess: (values: Output, state: SubmitState<Input, Output>) => Promise<void>;
  onCancel: () => void;
  /** Fields above the title. */
  children?: ReactNode;
}

export const ContentForm = <Input extends FieldValues, Output extends object>({
  content,
  form,
  textField,
  readText,
  hasFiles = true,
  hasAudience = true,
  onSuccess,
  onCancel,
  children,
}: ContentFormProps<Input, Output>) => {
  const { t } = useTranslation("communication", { keyPrefix: `forms.${content}Form` });
  const { isUploading, reportOf } = useUploads();
  const { defaultValues } = useFormState({ control: form.control });
  const holdTyped = useHoldTyped(form);
  const isOvertaken = useOvertakenText(form, textField, readText);

  return (
    <Form
      form={form}
      onValid={async (values, changed) => {
        const state = { changed, initial: defaultValues as Input, keepTyped: holdTyped() };
        if (!(await isOvertaken(changed))) await onSuccess(values, state);
      }}
      className="flex flex-col gap-5"
    >
      <Card className="flex flex-col gap-6">
        {children}
        <FormField name="title" label={t("fields.title.label")} required>
          <TextField placeholder={t("fields.title.placeholder")} className="w-full" />
        </FormField>
        <FormField name={textField} label={t("fields.description.label")} required>
          <WysiwygField defaultValue={form.getValues(textField)} />
        </FormField>
        {hasFiles && (
          <AttachmentsField content={content} onUploadingChange={reportOf("attachments")} />
        )}
      </Card>
      {(hasFiles || hasAudience) && (
        <Card className="flex flex-col gap-6">
          {hasFiles && (
            <CoverField
              content={content}
              required={content === "article"}
              onUploadingChange={reportOf("cover")}
            />
          )}
          {hasAudience && <AudienceFields content={content} />}
        </Card>
      )}
      <div className="flex flex-wrap justify-end gap-3 max-sm:*:flex-1">
        <Button variant="stroke" color="neutral" onClick={onCancel}>
          {t("buttons.cancel")}
        </Button>
        <SubmitButton disabled={isUploading}>
          {t(readText ? "buttons.update" : "buttons.create")}
        </SubmitButton>
      </div>
      <UnsavedFormQuestion />
    </Form>
  );
};
