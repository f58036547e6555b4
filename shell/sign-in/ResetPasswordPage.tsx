import { useState } from "react";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { useTracking } from "../../core/analytics/useTracking";
import { matchApiError } from "../../core/errors/matchApiError";
import { restRequest } from "../../core/rest/rest";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { Form } from "../../ui/forms/Form";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { KitIcon } from "../../ui/icons/KitIcon";
import { takeFocus } from "../../ui/takeFocus";
import { PageSubTitle } from "../../ui/text/PageSubTitle";
import { PageTitle } from "../../ui/text/PageTitle";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { NewPasswordField } from "./NewPasswordField";
import { newPasswordRules } from "../../frame/session/newPasswordRules";

export const ResetPasswordPage = ({ token }: { token: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.resetPasswordPage" });
  const { track } = useTracking();
  const enterApplication = useEnterApplication();
  const [isDone, setIsDone] = useState(false);
  const text = (key: string) => t(`form.fields.password.${key}`);
  const form = useSchemaForm({
    validationSchema: z.object({
      password: z
        .string()
        .check(
          z.minLength(1, { error: text("errors.required_error"), abort: true }),
          ...newPasswordRules((rule) => text(`rules.${rule}`)),
        ),
    }),
    defaultValues: { password: "" },
  });

  const reset = async ({ password }: { password: string }) => {
    try {
      await restRequest("/v1/authentication/reset-password", {
        method: "POST",
        credentials: "omit",
        json: { password, token },
      });
    } catch (error) {
      const show = (name: string) => () =>
        form.setError("password", { message: t(`form.api.errors.${name}`) }, { shouldFocus: true });
      matchApiError(error, {
        "auth/reset-token-consumed": show("resetTokenConsumed"),
        "auth/reset-token-not-found": show("resetTokenNotFound"),
        "auth/reset-token-expired": show("resetTokenExpired"),
        "auth/password-reused": show("reusedPassword"),
        default: show("default"),
      });
      return;
    }
    setIsDone(true);
    track("u_my-account_new-password_confirmed");
    await enterApplication();
  };

  const backToLogin = (
    <ButtonLink
      to="/auth/login"
      color={isDone ? "primary" : "neutral"}
      fluid
      iconLeft="ArrowLeftOutline"
    >
      {t("success.backToLogin")}
    </ButtonLink>
  );

  return (
    <div>
      <title>{`${t("title")} · Plenvo`}</title>
      {isDone ? (
        <div ref={takeFocus} tabIndex={-1} className="outline-none">
          <KitIcon name="CheckOutline" size={48} className="mb-4 text-primary-dark" />
          <PageTitle title={t("success.title")} />
          <PageSubTitle subTitle={t("success.subTitle")} />
          <div className="mt-8">{backToLogin}</div>
        </div>
      ) : (
        <>
          <PageTitle title={t("title")} />
          <PageSubTitle subTitle={t("subTitle")} />
          <Form form={form} onValid={reset} className="mt-8 flex flex-col gap-3">
            <NewPasswordField page="resetPasswordPage" className="mb-3" />
            <SubmitButton fluid>{t("form.submit")}</SubmitButton>
            {backToLogin}
          </Form>
        </>
      )}
    </div>
  );
};
