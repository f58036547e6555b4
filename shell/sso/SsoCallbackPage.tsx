/*
 * Finishes a single sign-on. The code from the address is posted with the verifier that was stored
 * before the visit, then the application is entered and "/home" replaces this page in the history.
 * These steps form one promise chain, so a rejection in any of them ends in the same state and is
 * thrown at the next render.
 */
import { useNavigate } from "@tanstack/react-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { RestError, restRequest } from "../../core/rest/rest";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { ConnectionCard } from "./ConnectionCard";
import { takeCodeVerifier } from "./pkce";

const exchangeCode = async (code: string) => {
  if (!code) throw new Error("No code provided");
  // Taking the verifier deletes it too, so after a failed request a new attempt needs a new visit
  // to the provider.
  const codeVerifier = takeCodeVerifier();
  if (!codeVerifier) throw new Error("Unable to retrieve stored code verifier");
  try {
    await restRequest("/auth/sso/exchange-code", { method: "POST", json: { code, codeVerifier } });
  } catch (error) {
    // describeAuthError prints the body of a RestError, so that type must get through unwrapped.
    if (error instanceof RestError) throw error;
    throw new Error(`Failed to exchange code: ${JSON.stringify(error)}`, { cause: error });
  }
};

/** Where identity providers send people back to, with a code that works once. */
export const SsoCallbackPage = ({ code }: { code: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.ssoCallbackPage" });
  const navigate = useNavigate();
  const enterApplication = useEnterApplication();
  const [failure, setFailure] = useState<unknown>();
  const hasBegun = useRef(false);

  const signIn = useEffectEvent(() => {
    // Strict mode runs effects twice; a second exchange would find no verifier and turn the
    // sign-in into a failure.
    if (hasBegun.current) return;
    hasBegun.current = true;
    exchangeCode(code)
      .then(enterApplication)
      .then(() => navigate({ to: "/home", replace: true }))
      .catch(setFailure);
  });
  useEffect(() => signIn(), []);

  if (failure) throw failure;
  return <ConnectionCard title={t("title")} />;
};
