import { useState } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { matchApiError } from "../../core/errors/matchApiError";
import { restRequest } from "../../core/rest/rest";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { FormField } from "../../ui/forms/FormField";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { TextField } from "../../ui/forms/TextField";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { Text } from "../../ui/text/Text";
import { isCaptchaRefusal } from "./isCaptchaRefusal";
import { ProtectedForm } from "./ProtectedForm";
import { SentMailNotice } from "./SentMailNotice";

export const ForgottenPasswordPage = ({ email = "" }: { email?: string | undefined }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.forgottenPasswordPage" });
  const [isSent, setIsSent] = useState(false);
  const form = useSchemaForm({
    validationSchema: z.object({
      email: z
        .string()
        .check(
          z.minLength(1, { error: t("form.fields.email.errors.required_error"), abort: true }),
          z.trim(),
          z.email(t("form.fields.email.errors.invalid_error")),
        ),
    }),
    defaultValues: { email },
  });
  const typedEmail = useWatch({ control: form.control, name: "email" });

  const requestMail = async (values: { email: string; captchaToken?: string }) => {
    try {
      await restRequest("/v1/authentication/forgotten-password", {
        method: "POST",
        json: { email: values.email.trim() },
        headers: values.captchaToken ? { "x-captcha-token": values.captchaToken } : {},
      });
      setIsSent(true);
    } catch (error) {
      const show = (name: string) => () =>
        form.setError("email", { message: t(`form.api.errors.${name}`) }, { shouldFocus: true });
      if (isCaptchaRefusal(error)) show("captchaRequired")();
      else matchApiError(error, { default: show("default") });
    }
  };

  return (
    <div className="flex flex-col gap-6">
      <title>{`${t("title")} · Plenvo`}</title>
      {isSent ? (
        <SentMailNotice email={typedEmail} />
      ) : (
        <>
          <div className="flex flex-col gap-2">
            <Text type="heading-2" as="h1">
              {t("title")}
            </Text>
            <Text className="text-neutral-dark">{t("subTitle")}</Text>
          </div>
          <ProtectedForm form={form} onValid={requestMail} className="flex flex-col gap-6">
            <FormField name="email" label={t("form.fields.email.label")}>
              <TextField
                type="email"
                autoComplete="username"
                placeholder={t("form.fields.email.placeholder")}
              />
            </FormField>
            <SubmitButton fluid>{t("form.submit")}</SubmitButton>
          </ProtectedForm>
        </>
      )}
      <ButtonLink
        to="/auth/login"
        state={{ email: typedEmail }}
        color="neutral"
        fluid
        iconLeft="ChevronLeftOutline"
      >
        {t("success.buttons.back")}
      </ButtonLink>
    </div>
  );
};
