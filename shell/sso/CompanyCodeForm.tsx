import { useNavigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { matchApiError } from "../../core/errors/matchApiError";
import { Form } from "../../ui/forms/Form";
import { FormField } from "../../ui/forms/FormField";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { TextField } from "../../ui/forms/TextField";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { fetchSsoProviders } from "./fetchSsoProviders";

export const CompanyCodeForm = () => {
  const { t } = useTranslation("auth");
  const navigate = useNavigate();
  const errorText = (name: string) =>
    t(`components.companyCodeForm.form.fields.companyCode.errors.${name}`);
  const form = useSchemaForm({
    validationSchema: z.object({
      code: z.string().check(z.trim(), z.minLength(1, errorText("required_error"))),
    }),
    defaultValues: { code: "" },
  });

  const findCompany = async ({ code }: { code: string }) => {
    const answer = await fetchSsoProviders(code);
    if ("providers" in answer && answer.providers.length)
      return navigate({ to: "/auth/sso/$slug", params: { slug: code } });
    const show = (message: string) => () =>
      form.setError("code", { message }, { shouldFocus: true });
    return matchApiError("error" in answer ? answer.error : undefined, {
      "company/not-found": show(errorText("invalid_error")),
      default: show(t("auth.errors.default")),
    });
  };

  return (
    <Form form={form} onValid={findCompany} className="flex flex-col gap-6">
      <FormField name="code" label={t("components.companyCodeForm.title")}>
        <TextField autoComplete="organization" autoCapitalize="none" spellCheck={false} />
      </FormField>
      <SubmitButton fluid iconRight="ArrowRightOutline">
        {t("components.companyCodeForm.form.submit")}
      </SubmitButton>
    </Form>
  );
};
