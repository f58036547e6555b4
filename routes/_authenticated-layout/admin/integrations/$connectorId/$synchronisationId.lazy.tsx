/*
 * Shows the report of one connector synchronisation, identified by the two path ids.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserIntegrationSynchronisationView } from "../../../../../admin/company/synchronisation-report/UserIntegrationSynchronisationView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/integrations/$connectorId/$synchronisationId",
)({ component: ReportScreen });

function ReportScreen() {
  const ids = Route.useParams();
  // The key remounts the view when the synchronisation changes, so no local state carries over.
  return <UserIntegrationSynchronisationView key={ids.synchronisationId} {...ids} />;
}
