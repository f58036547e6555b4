/*
 * The form for a contact's details, used both for a new contact and for a stored one; passing read
 * marks the second case. On a valid submit, save runs within closeSaved: it skips an unchanged
 * stored contact, lets useCorrection work out what to send, and then calls onSubmit. The boolean
 * that comes back tells whether the contact counts as saved.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useCloseSaved } from "../../../ui/forms/useCloseSaved";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { contactFormSchema, type ContactValues } from "./contactFormSchema";
import { ContactPictureField } from "./ContactPictureField";

interface AddUpdateContactFormProps {
  /** Tells whether all is saved. The form is busy until then. */
  onSubmit: (contact: ContactValues) => Promise<boolean>;
  /**
   * Called directly by the cancel button, and also handed to useCloseSaved for the end of a save.
   */
  onClose: () => void;
  /** None for a new contact. */
  defaultValues?: ContactValues;
  /** Reads a stored contact anew. */
  read?: () => Promise<ContactValues | undefined>;
}

/**
 * The blank start of a new contact, with a value for every field. Being a constant outside the
 * component, it is the same object at each render.
 */
const nobody: ContactValues = {
  picture: null,
  firstName: "",
  lastName: "",
  jobTitle: "",
  phone: "",
  email: "",
};

export const AddUpdateContactForm = ({
  onSubmit,
  onClose,
  defaultValues = nobody,
  read,
}: AddUpdateContactFormProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.AddUpdateContactForm" });
  const form = useSchemaForm<ContactValues>({
    validationSchema: contactFormSchema(t),
    defaultValues,
  });
  // Set by the picture field and shown as loading on the submit button, as the picture is uploaded
  // apart from the rest of the form.
  const [isUploading, setIsUploading] = useState(false);
  const closeSaved = useCloseSaved(form, onClose);
  const correct = useCorrection(form, read);
  const save = async (values: ContactValues, changed: Partial<ContactValues>) => {
    // An unchanged stored contact counts as saved without any request. If only the phone was
    // edited, changed has one key and the save goes on. A new contact has no read, so it never
    // stops here.
    if (read && !Object.keys(changed).length) return true;
    // This must come before onSubmit, which gets the corrected contact and not the raw values.
    // Without a contact, false is returned and nothing is submitted.
    const contact = await correct(values, changed);
    return contact ? onSubmit(contact) : false;
  };
  return (
    <Form
      form={form}
      onValid={(values, changed) => closeSaved(() => save(values, changed))}
      className="flex flex-col gap-4"
    >
      <ContactPictureField onUploadingChange={setIsUploading} />
      <div className="grid items-start gap-4 md:grid-cols-2">
        <FormField name="firstName" label={t("fields.firstName.label")} required>
          <TextField autoComplete="off" />
        </FormField>
        <FormField name="lastName" label={t("fields.lastName.label")} required>
          <TextField autoComplete="off" />
        </FormField>
      </div>
      <FormField name="jobTitle" label={t("fields.jobTitle.label")} required>
        <TextField autoComplete="off" />
      </FormField>
      <FormField name="phone" label={t("fields.phone.label")}>
        <TextField type="tel" autoComplete="off" />
      </FormField>
      <FormField name="email" label={t("fields.email.label")} required>
        <TextField type="email" autoComplete="off" />
      </FormField>
      <div className="mt-2 grid grid-cols-2 gap-4">
        <CancelButton onClick={onClose}>{t("cancel")}</CancelButton>
        <SubmitButton loading={isUploading}>{t("submit")}</SubmitButton>
      </div>
    </Form>
  );
};
