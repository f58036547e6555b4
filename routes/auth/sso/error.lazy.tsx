/*
 * Shows an SSO error described by the address: the validated search itself serves as the error.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SsoError } from "../../../shell/sso/SsoError";

const SsoErrorPage = () => <SsoError error={Route.useSearch()} />;

export const Route = createLazyFileRoute("/auth/sso/error")({ component: SsoErrorPage });
