/*
 * Renders the connector creation view from loader data.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { IntegrationsConnectorCreateView } from "../../../../../admin/company/connector-creation-page/IntegrationsConnectorCreateView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/integrations/create/$providerName",
)({ component: CreationScreen });

function CreationScreen() {
  // This providerName was already matched against the known providers by the loader, unlike the
  // raw path param.
  const { company, providerName } = Route.useLoaderData();
  return <IntegrationsConnectorCreateView providerName={providerName} companyId={company.id} />;
}
