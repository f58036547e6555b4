/*
 * Asks for a folder's name and hands it to the caller's onSubmit, for a new folder and for a
 * rename alike. The typed name passes through driveNameSchema, which trims it before it counts
 * characters, so "   " is refused. The save itself runs inside closeSaved, which also holds
 * onClose.
 */
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useCloseSaved } from "../../../ui/forms/useCloseSaved";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { driveNameSchema } from "./driveNameSchema";

interface FolderNameFormProps {
  /** Which texts it has. */
  texts: "folderCreate" | "folderUpdate";
  /**
   * The name the field starts with, and the one an edit is compared with; FolderUpdateDialog
   * passes the current name.
   */
  folderName?: string;
  /** The form is busy until it settles, and shows its failure. */
  onSubmit: (folderName: string, isChanged: boolean) => Promise<unknown>;
  onClose: () => void;
}

/** For a new folder and for a folder's new name. */
export const FolderNameForm = ({
  texts,
  folderName = "",
  onSubmit,
  onClose,
}: FolderNameFormProps) => {
  // Every key below is relative to this prefix, so both groups of texts must hold the same form.*
  // keys.
  const { t } = useTranslation("translation", { keyPrefix: `companyDrive.admin.modal.${texts}` });
  const form = useSchemaForm({
    validationSchema: z.object({
      folderName: driveNameSchema(t("form.folderName.error.required")),
    }),
    defaultValues: { folderName },
    mode: "onChange",
  });
  // Nothing here calls onClose directly: closing is left to this wrapper around the save.
  const closeSaved = useCloseSaved(form, onClose);
  return (
    <Form
      form={form}
      onValid={({ folderName: name }, changed) =>
        closeSaved(() => onSubmit(name, "folderName" in changed))
      }
      className="flex flex-col gap-6"
    >
      <FormField name="folderName" label={t("form.folderName.label")} required>
        <TextField placeholder={t("form.folderName.placeholder")} autoComplete="off" />
      </FormField>
      <SubmitButton fluid>{t("form.submit.label")}</SubmitButton>
    </Form>
  );
};
