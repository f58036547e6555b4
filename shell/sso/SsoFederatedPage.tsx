import { useRouter } from "@tanstack/react-router";
import { useEffect, useEffectEvent, useRef } from "react";
import { useTranslation } from "react-i18next";
import { pathWithoutHost } from "../../core/links/ownPath";
import { decodeText } from "../../core/links/decodeText";
import { restRequest } from "../../core/rest/rest";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { ConnectionCard } from "./ConnectionCard";

interface SsoFederatedPageProps {
  redirectTo?: string | undefined;
  token?: string | undefined;
}

/** A link that signs its reader in, then shows one of our pages; its guards deal with a failure. */
export const SsoFederatedPage = ({ redirectTo, token }: SsoFederatedPageProps) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.ssoPreparePage" });
  const { history } = useRouter();
  const enterApplication = useEnterApplication();
  const target = redirectTo === undefined ? "/home" : pathWithoutHost(decodeText(redirectTo));
  const begun = useRef<string>(undefined);

  const enter = useEffectEvent(async () => {
    if (!token) return;
    await restRequest(`/v1/sessions/login/${encodeURIComponent(token)}`, { timeout: 3000 });
    await enterApplication();
  });
  useEffect(() => {
    const visit = `${token} ${target}`;
    // The token works once: asking twice would turn a success into a failure.
    if (begun.current === visit) return;
    begun.current = visit;
    const leave = () => history.replace(target);
    enter().then(leave, leave);
  }, [token, target, history]);

  return <ConnectionCard title={t("title")} />;
};
