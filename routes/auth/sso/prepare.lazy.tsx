/*
 * Passes the url from the search to the page that prepares an SSO sign-in, with SsoError for
 * failures.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SsoPreparePage } from "../../../shell/sso/SsoPreparePage";
import { SsoError } from "../../../shell/sso/SsoError";

const SsoPrepare = () => <SsoPreparePage url={Route.useSearch().url} />;

export const Route = createLazyFileRoute("/auth/sso/prepare")({
  component: SsoPrepare,
  errorComponent: SsoError,
});
