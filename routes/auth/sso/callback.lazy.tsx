/*
 * Hands the code from the address to the page that completes the SSO sign-in, with SsoError for
 * failures.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SsoCallbackPage } from "../../../shell/sso/SsoCallbackPage";
import { SsoError } from "../../../shell/sso/SsoError";

const SsoCallback = () => <SsoCallbackPage code={Route.useSearch().code} />;

export const Route = createLazyFileRoute("/auth/sso/callback")({
  component: SsoCallback,
  errorComponent: SsoError,
});
