/*
 * Edits the name and description of a document. A valid submit passes through closeSaved to save,
 * which skips the request when nothing has changed, and otherwise lets the correction step compare
 * with a fresh read before the texts go to onSubmit. Stored documents enter the form through one
 * conversion, so the default values and the fresh read have the same shape.
 */
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useCloseSaved } from "../../../ui/forms/useCloseSaved";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import type { DocumentUpdateFormFragment } from "./DocumentsDriveAdminActions.generated";
import { driveNameSchema } from "./driveNameSchema";

/**
 * Limits both the schema and the text area, so typing stops where validation would start to fail.
 */
const longestDescription = 200;

export interface DocumentTexts {
  name: string;
  description: string;
}

/**
 * A null description becomes "", since the schema accepts only strings; a stored null and an
 * untouched empty field then compare as equal.
 */
const textsOf = ({ name, description }: DocumentUpdateFormFragment): DocumentTexts => ({
  name,
  description: description ?? "",
});

interface DocumentUpdateFormProps {
  documentInfo: DocumentUpdateFormFragment;
  /** Reads the document anew. */
  read: () => Promise<DocumentUpdateFormFragment | null | undefined>;
  /** The form is busy until it settles, and shows its failure. */
  onSubmit: (texts: DocumentTexts) => Promise<unknown>;
  onClose: () => void;
}

export const DocumentUpdateForm = ({
  documentInfo,
  read,
  onSubmit,
  onClose,
}: DocumentUpdateFormProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "companyDrive.admin.modal.documentUpdate.form",
  });
  const form = useSchemaForm({
    validationSchema: z.object({
      name: driveNameSchema(t("name.errors.required")),
      description: z.string().check(z.maxLength(longestDescription)),
    }),
    defaultValues: textsOf(documentInfo),
    mode: "onChange",
  });
  // A document that can't be found is passed on as null or undefined, without conversion.
  const correct = useCorrection(form, async () => {
    const stored = await read();
    return stored && textsOf(stored);
  });
  const closeSaved = useCloseSaved(form, onClose);

  // Without changes it returns true and sends nothing. False is kept for the case where the
  // correction gives no texts, so nothing is sent either. Otherwise the result is the promise of
  // onSubmit, and a rejection travels through it.
  const save = async (written: DocumentTexts, changed: Partial<DocumentTexts>) => {
    if (!Object.keys(changed).length) return true;
    const texts = await correct(written, changed);
    return texts ? onSubmit(texts) : false;
  };
  return (
    <Form
      form={form}
      onValid={(values, changed) => closeSaved(() => save(values, changed))}
      className="flex flex-col gap-6"
    >
      <FormField name="name" label={t("name.label")} required>
        <TextField placeholder={t("name.placeholder")} autoComplete="off" />
      </FormField>
      <FormField
        name="description"
        label={t("description.label")}
        note={t("description.maxCharacters")}
      >
        <TextArea placeholder={t("description.placeholder")} maxLength={longestDescription} />
      </FormField>
      <SubmitButton fluid>{t("submit.label")}</SubmitButton>
    </Form>
  );
};
