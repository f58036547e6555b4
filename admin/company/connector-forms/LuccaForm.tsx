import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { TextField } from "../../../ui/forms/TextField";
import { useCloseSaved } from "../../../ui/forms/useCloseSaved";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { CredentialsFormActions } from "./CredentialsFormActions";
import { luccaSchema, type LuccaValues } from "./credentialsSchemas";

interface LuccaFormProps {
  kind: "create" | "update";
  domain?: string;
  /** Fails when the connector was not kept; false keeps the dialog open. */
  save: (values: LuccaValues) => Promise<unknown>;
  onClose: () => void;
  className?: string | undefined;
}

/** The way into a company's Lucca space. A stored key is never shown: it is typed anew. */
export const LuccaForm = ({ kind, domain = "", save, onClose, className }: LuccaFormProps) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: `forms.lucca.${kind}` });
  const form = useSchemaForm<LuccaValues>({
    validationSchema: luccaSchema(t),
    defaultValues: { domain, apiKey: "" },
  });
  const closeSaved = useCloseSaved(form, onClose);

  const submit = (values: LuccaValues) =>
    closeSaved(() => save(values)).catch((error: unknown) =>
      matchApiError(error, {
        "user-integration/connector-bad-credentials": () => {
          const refusal = { type: "refused", message: t("fields.apiKey.errors.invalid") };
          form.setError("apiKey", refusal);
          form.setError("domain", refusal, { shouldFocus: true });
        },
        default: () => toast.error(t("errors.default")),
      }),
    );

  return (
    <Form id={`lucca-${kind}`} form={form} onValid={submit} className={className}>
      <div className="flex flex-col gap-5">
        <HeldFields className="contents">
          <FormField
            name="domain"
            label={t("fields.domain.label")}
            note={t("fields.domain.note")}
            required
          >
            <TextField
              inputMode="url"
              autoCapitalize="none"
              autoComplete="off"
              placeholder={t("fields.domain.placeholder")}
            />
          </FormField>
          <FormField name="apiKey" label={t("fields.apiKey.label")} required>
            <TextField
              autoCapitalize="none"
              autoComplete="off"
              spellCheck={false}
              placeholder={t("fields.apiKey.placeholder")}
            />
          </FormField>
        </HeldFields>
        <CredentialsFormActions
          cancelText={t("buttons.cancel")}
          submitText={t("buttons.submit")}
          onCancel={onClose}
        />
      </div>
    </Form>
  );
};
