/*
 * Collects the owner's name, the IBAN and an optional label, and hands them to useAddIban. The
 * schema checks only that the required fields are filled, so a wrong or known IBAN comes back as
 * an error of the server and is shown at its field. The caller hears of success alone, through
 * onAdded.
 */
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { useAddIban } from "./useAddIban";
import { useUserIbanCreateSchema, type UserIbanValues } from "./useUserIbanCreateSchema";

interface UserIbanCreateFormProps {
  /**
   * Called once the account is added, not when it is merely sent.
   */
  onAdded: () => void;
}

export const UserIbanCreateForm = ({ onAdded }: UserIbanCreateFormProps) => {
  const { t } = useTranslation("treasury", { keyPrefix: "components.userIbanCreateButton.form" });
  const addIban = useAddIban();
  // Every field starts as an empty string; an empty label is turned into null by useAddIban before
  // it is sent.
  const form = useSchemaForm({
    validationSchema: useUserIbanCreateSchema(),
    defaultValues: { ownerName: "", iban: "", label: "" },
  });

  const submit = async (values: UserIbanValues) => {
    // Puts the server's refusal where the schema's own messages appear and moves the focus there,
    // so that the person can correct the IBAN at once.
    const refuseIban = (message: string) =>
      form.setError("iban", { type: "custom", message }, { shouldFocus: true });
    try {
      // Must be awaited: otherwise onAdded would close the dialog before a refusal could be shown,
      // and the catch below would miss it.
      await addIban(values);
      onAdded();
    } catch (error) {
      matchApiError(error, {
        "treasury/user-iban/already-exists": () => refuseIban(t("errors.alreadyExists")),
        "validation-error": () => refuseIban(t("errors.invalid")),
        // Anything else concerns no single field, so it becomes a notice and the form stays as it
        // is.
        default: () => toast.error(t("errors.default")),
      });
    }
  };

  return (
    <div data-hj-suppress>
      <Form form={form} onValid={submit} className="flex flex-col gap-5">
        <UnsavedFormQuestion staysAfterSaving />
        <HeldFields className="contents">
          <FormField
            name="ownerName"
            label={t("fields.ownerName.label")}
            note={t("fields.ownerName.note")}
            required
          >
            <TextField autoComplete="name" />
          </FormField>
          <FormField name="iban" label={t("fields.iban.label")} required>
            {/* The browser would keep it among the texts that it offers again. */}
            <TextField autoComplete="off" autoCapitalize="characters" spellCheck={false} />
          </FormField>
          <FormField name="label" label={t("fields.label.label")} note={t("fields.label.note")}>
            <TextField autoComplete="off" />
          </FormField>
        </HeldFields>
        <SubmitButton fluid>{t("submit")}</SubmitButton>
      </Form>
    </div>
  );
};
