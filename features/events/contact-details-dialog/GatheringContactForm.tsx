/*
 * Lets the viewer correct a phone number and a contact email, and sends only what was changed. The
 * values pass contactSchema before save gets them. After a successful save, or when there was
 * nothing to send, onSubmited is called; after an error a toast appears and neither callback runs,
 * so the parent isn't told to close anything.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useGatheringContactModalUpdateMutation,
  type GatheringContactModalQuery,
} from "./ContactDetailsDialog.generated";
import { contactSchema, type ContactDetails } from "./contactSchema";

interface GatheringContactFormProps {
  /** Absent until known. */
  viewer: GatheringContactModalQuery["viewer"] | undefined;
  loading: boolean;
  onClose: () => void;
  onSubmited: () => void;
}

export const GatheringContactForm = ({
  viewer,
  loading,
  onClose,
  onSubmited,
}: GatheringContactFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.GatheringContactModal" });
  const [update, { loading: isUpdating }] = useGatheringContactModalUpdateMutation();
  // Unknown details become empty strings, so the inputs have a value from the start and an
  // untouched one meets the schema's rule for required fields.
  const form = useSchemaForm({
    validationSchema: contactSchema(t),
    defaultValues: { phone: viewer?.phone ?? "", contactEmail: viewer?.contactEmail ?? "" },
  });
  // Joins the wait for the viewer with the wait for the mutation, and both buttons show it.
  const isBusy = loading || isUpdating;

  const save = async (values: ContactDetails, changed: Partial<ContactDetails>) => {
    // The mutation needs the viewer's id, so a submit before the viewer is known does nothing.
    if (!viewer) return;
    const input = onlyChanged(values, changed);
    try {
      // Without changes the input is falsy and no request is made. The answer is then falsy too,
      // which skips the check below and leads straight to onSubmited.
      const answer = input && (await update({ variables: { userId: viewer.id, input } }));
      // An answer that lacks the user is treated like a failed request and ends in the same toast.
      if (answer && !answer.data?.userUpdate?.user) throw new Error("The details were not saved");
      onSubmited();
    } catch {
      toast.error(t("error"));
    }
  };

  return (
    <Form form={form} onValid={save} className="flex flex-col gap-5">
      <Text>
        <Translation i18nKey="gathering:components.GatheringContactModal.description" />
      </Text>
      <HeldFields className="contents">
        <FormField name="phone" label={t("phone.label")} required>
          <TextField type="tel" autoComplete="tel" />
        </FormField>
        <FormField name="contactEmail" label={t("email.label")} required>
          <TextField type="email" autoComplete="email" />
        </FormField>
      </HeldFields>
      <div className="grid grid-cols-2 gap-3">
        <Button variant="stroke" color="neutral" fluid loading={isBusy} onClick={onClose}>
          {t("cancel")}
        </Button>
        <SubmitButton fluid loading={isBusy}>
          {t("confirm")}
        </SubmitButton>
      </div>
    </Form>
  );
};
