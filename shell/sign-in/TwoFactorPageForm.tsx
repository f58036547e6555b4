import { useNavigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { matchApiError } from "../../core/errors/matchApiError";
import { restRequest } from "../../core/rest/rest";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { Form } from "../../ui/forms/Form";
import { FormField } from "../../ui/forms/FormField";
import { OneTimeCodeField } from "../../ui/forms/inputs/OneTimeCodeField";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { PageSubTitle } from "../../ui/text/PageSubTitle";
import { PageTitle } from "../../ui/text/PageTitle";
import { Translation } from "../../ui/text/Translation";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { mailedCode } from "./mailedCode";

export const TwoFactorPageForm = ({ email }: { email: string }) => {
  const { t } = useTranslation("auth");
  const navigate = useNavigate();
  const enterApplication = useEnterApplication();
  const text = (key: string) => t(`components.TwoFactorPageForm.form.${key}`);
  const form = useSchemaForm({
    validationSchema: z.object({
      code: mailedCode(text("fields.code.errors.required_error")),
    }),
    defaultValues: { code: "" },
  });
  useMountEffect(() => form.setFocus("code"));

  const confirm = async ({ code }: { code: string }) => {
    try {
      await restRequest("/v1/authentication/verify-otp", {
        method: "POST",
        json: { email, otp: code, type: "two-factor" },
      });
      await enterApplication();
    } catch (error) {
      const show = (name: string) => () =>
        form.setError("code", { message: text(`api.errors.${name}`) }, { shouldFocus: true });
      matchApiError(error, {
        "auth/2fa-invalid-token": show("invalid_error"),
        default: show("default"),
      });
      return;
    }
    await navigate({ to: "/home", replace: true });
  };

  return (
    <div>
      <title>{`${t("auth.twoFactorPageLogin.title")} · Plenvo`}</title>
      <PageTitle title={t("auth.twoFactorPageLogin.title")} />
      <PageSubTitle
        subTitle={<Translation i18nKey="auth:components.TwoFactorPageForm.form.subTitle" />}
      />
      <Form form={form} onValid={confirm} className="mt-8 flex flex-col gap-6">
        <FormField name="code" label={text("fields.code.label")}>
          <OneTimeCodeField />
        </FormField>
        <SubmitButton fluid>{text("submit")}</SubmitButton>
      </Form>
    </div>
  );
};
