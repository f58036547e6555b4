import { useNavigate } from "@tanstack/react-router";
import type { UseFormSetError } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { matchApiError } from "../../core/errors/matchApiError";
import { ownPath } from "../../core/links/ownPath";
import { restRequest } from "../../core/rest/rest";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { isCaptchaRefusal } from "./isCaptchaRefusal";
import { pendingCredentials } from "./signInState";

interface LoginValues {
  email: string;
  password: string;
  captchaToken?: string;
}

/** Signs in and goes on to the right page, or says under the password why not. */
export const usePasswordSignIn = (
  setError: UseFormSetError<{ email: string; password: string }>,
  redirect: string | undefined,
) => {
  const { t } = useTranslation("auth");
  const { track } = useTracking();
  const navigate = useNavigate();
  const enterApplication = useEnterApplication();

  const showError = (name: string) => () =>
    setError(
      "password",
      { message: t(`components.LoginForm.form.api.errors.${name}`) },
      { shouldFocus: true },
    );

  const explain = (error: unknown, credentials: { email: string; password: string }) => {
    if (isCaptchaRefusal(error)) return showError("captchaRequired")();
    const state = { email: credentials.email };
    return matchApiError(error, {
      "auth/2fa-missing": () => navigate({ to: "/auth/two-factor", state }),
      "auth/ip-confirmation-missing": () => {
        pendingCredentials.keep(credentials);
        return navigate({ to: "/auth/ip-validation", state });
      },
      "auth/invalid-credentials": showError("invalidCredentials"),
      "auth/2fa-invalid-token": showError("invalidCredentials"),
      "auth/user-disabled": showError("userDisabled"),
      "auth/user-not-found": showError("userNotFound"),
      "auth/user-not-migrated": showError("userNotFound"),
      "auth/invalid-password": showError("invalidPassword"),
      "auth/company-sso-exists": showError("companySsoExists"),
      "auth/too-many-login-attempt": showError("tooManyLoginAttempts"),
      default: showError("default"),
    });
  };

  return async ({ email, password, captchaToken }: LoginValues) => {
    const credentials = { email: email.trim(), password };
    try {
      await restRequest("/v1/authentication/login", {
        method: "POST",
        json: credentials,
        headers: captchaToken ? { "x-captcha-token": captchaToken } : {},
      });
      await enterApplication();
    } catch (error) {
      return explain(error, credentials);
    }
    track("u_my-account_login_successfull");
    const page = ownPath(redirect);
    if (!page) return navigate({ to: "/home", replace: true });
    window.location.replace(page);
    // The form stays busy until that page is there.
    return new Promise<never>(() => {});
  };
};
