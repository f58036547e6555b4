/*
 * Draws the integrations tab; the guard tests expect the company page when userIntegration is off.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { IntegrationsView } from "../../../../../admin/company/integrations-screen/IntegrationsView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/company/integrations")({
  component: IntegrationsView,
});
