/*
 * Draws the form that articles and publications share and decides what a submit leads to. Stored
 * content without changes goes to onUnchanged; anything else passes through correct and then
 * reaches onSuccess with its values and the state stored before. The caller owns the form and the
 * saving, this component the order of those steps. Attachments and cover report to one useUploads,
 * which keeps the submit button disabled while a file is on its way.
 */
import type { ReactNode } from "react";
import type { FieldValues, Path } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import type { useCorrection } from "../../../ui/forms/useCorrection";
import { useHoldTyped, type KeepTyped } from "../../../ui/forms/useHoldTyped";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { useUploads } from "../../../ui/uploads/useUploads";
import { WysiwygField } from "../../../ui/wysiwyg/WysiwygField";
import { AttachmentsField } from "./AttachmentsField";
import { AudienceFields } from "./AudienceFields";
import { CoverField } from "./CoverField";
import type { StoredAudience } from "../../targeting/audience/toAudienceInput";

/** What administrators write; each has texts of its own. */
export type ContentName = "article" | "publication";

/** Content as it is stored when a correction of it is saved. */
interface StoredState<Input> {
  /**
   * Optional, since content written for the first time has no earlier state.
   */
  before?: Input | undefined;
  audience?: StoredAudience | null | undefined;
}

/**
 * Input is the shape of the fields, Output that of the validated values: read answers in the
 * first, onSuccess receives the second.
 */
export interface ContentActions<Input, Output> {
  /** Reads the stored content anew; what is written for the first time has none. */
  read?: () => Promise<(Input & StoredState<Input>) | null | undefined>;
  /** Stores the whole content. The form is busy until this settles. */
  onSuccess: (
    values: Output,
    /** Its audience only where it wasn't changed: that one goes back as it is. */
    state: StoredState<Input> & { keepTyped: KeepTyped },
  ) => Promise<unknown>;
  /** For stored content, of which nothing was changed. */
  onUnchanged?: () => Promise<unknown>;
  onCancel: () => void;
}

/**
 * The form never calls read itself, so it is left out here; it gets correct ready-made instead.
 */
interface ContentFormProps<Input extends FieldValues, Output extends object> extends Omit<
  ContentActions<Input, Output>,
  "read"
> {
  content: ContentName;
  /** Holds a title, attachments, a cover and a cohort besides its text. */
  form: SchemaForm<Input, unknown, Output>;
  /**
   * Must name a field of Input, which the editor is bound to, and a key of Output as well.
   */
  textField: Path<Input> & keyof Output;
  correct: ReturnType<typeof useCorrection<Input, unknown, Output, Input & StoredState<Input>>>;
  /**
   * Defaults to true, as hasAudience does. When both are false, the second card isn't drawn at
   * all.
   */
  hasFiles?: boolean;
  hasAudience?: boolean;
  /** Fields above the title. */
  children?: ReactNode;
}

export const ContentForm = <Input extends FieldValues, Output extends object>({
  content,
  form,
  textField,
  correct,
  hasFiles = true,
  hasAudience = true,
  onSuccess,
  onUnchanged,
  onCancel,
  children,
}: ContentFormProps<Input, Output>) => {
  const { t } = useTranslation("communication", { keyPrefix: `forms.${content}Form` });
  const { isUploading, reportOf } = useUploads();
  const holdTyped = useHoldTyped(form);

  return (
    <Form
      form={form}
      onValid={async (written, changed) => {
        // Only stored content may end here. Without onUnchanged, an empty set of changes still
        // goes on to be saved.
        if (onUnchanged && !Object.keys(changed).length) return onUnchanged();
        // Taken before correct is awaited, so that it starts from the form as it was submitted and
        // not as it is after the wait.
        const keepTyped = holdTyped();
        const values = await correct(written, changed);
        // Without values from correct there is nothing to store, so the submit ends and onSuccess
        // isn't called.
        if (!values) return undefined;
        // The key counts, not its value. With only the title changed, the stored audience goes
        // along; with title and cohort changed, it is null and the cohort in the values decides.
        const audience = "cohort" in changed ? null : values.audience;
        return onSuccess(values, { before: values.before, audience, keepTyped });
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
          {t(onUnchanged ? "buttons.update" : "buttons.create")}
        </SubmitButton>
      </div>
      <UnsavedFormQuestion />
    </Form>
  );
};
