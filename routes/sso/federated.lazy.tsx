/*
 * Shows the federated SSO page, spreading the route's search so that its keys become props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SsoFederatedPage } from "../../shell/sso/SsoFederatedPage";

const SsoFederated = () => <SsoFederatedPage {...Route.useSearch()} />;

export const Route = createLazyFileRoute("/sso/federated")({ component: SsoFederated });
