/*
 * Puts a condition on addresses below the integrations tab.
 */
import { createFileRoute } from "@tanstack/react-router";
import { requireTab } from "../../../../../admin/company/company-settings-layout/requireTab";

export const Route = createFileRoute("/_authenticated-layout/admin/company/integrations/$")({
  // A company without a userIntegration config hands undefined to requireTab, not false.
  loader: ({ context: { company } }) =>
    requireTab(company.featureConfig.userIntegration?.isEnabled),
});
