import { createLazyFileRoute } from "@tanstack/react-router";
import { SsoCallbackPage } from "../../../shell/sso/SsoCallbackPage";

const SsoCallback = () => <SsoCallbackPage code={Route.useSearch().code} />;

export const Route = createLazyFileRoute("/auth/sso/callback")({ component: SsoCallback });
