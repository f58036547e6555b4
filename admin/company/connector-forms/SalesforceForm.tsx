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
import { salesforceSchema, type SalesforceValues } from "./credentialsSchemas";

interface SalesforceFormProps {
  kind: "create" | "update";
  stored?: Pick<SalesforceValues, "rootUrl" | "clientId" | "login">;
  /** Fails when the connector was not kept; false keeps the dialog open. */
  save: (values: SalesforceValues) => Promise<unknown>;
  onClose: () => void;
  className?: string | undefined;
}

const nothing = { rootUrl: "", clientId: "", login: "" };

/** The way into a Salesforce. Stored secrets are never shown: they are typed anew. */
export const SalesforceForm = ({
  kind,
  stored: { rootUrl, clientId, login } = nothing,
  save,
  onClose,
  className,
}: SalesforceFormProps) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: `forms.salesforceQmx.${kind}` });
  const form = useSchemaForm<SalesforceValues>({
    validationSchema: salesforceSchema(t),
    defaultValues: { rootUrl, clientId, login, clientSecret: "", password: "" },
  });
  const closeSaved = useCloseSaved(form, onClose);
  const submit = (values: SalesforceValues) =>
    closeSaved(() => save(values)).catch((error: unknown) =>
      matchApiError(error, { default: () => toast.error(t("errors.default")) }),
    );

  return (
    <Form id={`salesforce-${kind}`} form={form} onValid={submit} className={className}>
      <div className="flex flex-col gap-5">
        <HeldFields className="grid gap-5 sm:grid-cols-2">
          <FormField
            name="rootUrl"
            label={t("fields.rootUrl.label")}
            required
            className="sm:col-span-2"
          >
            <TextField inputMode="url" autoCapitalize="none" autoComplete="off" />
          </FormField>
          <FormField name="clientId" label={t("fields.clientId.label")} required>
            <TextField autoCapitalize="none" autoComplete="off" />
          </FormField>
          <FormField name="clientSecret" label={t("fields.clientSecret.label")} required>
            <TextField type="password" autoComplete="new-password" />
          </FormField>
          <FormField name="login" label={t("fields.login.label")} required>
            <TextField autoCapitalize="none" autoComplete="off" />
          </FormField>
          <FormField name="password" label={t("fields.password.label")} required>
            <TextField type="password" autoComplete="new-password" />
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
