/*
 * Shows one connector's screen, chosen by the id in the path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { IntegrationsConnectorView } from "../../../../../admin/company/connector-screen/IntegrationsConnectorView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/integrations/$connectorId/")(
  { component: ConnectorScreen },
);

function ConnectorScreen() {
  const { connectorId } = Route.useParams();
  // Without the key, React would keep the previous connector's local state when connectorId
  // changes.
  return <IntegrationsConnectorView key={connectorId} connectorId={connectorId} />;
}
