/*
 * Spreads the loader's viewer and company into the tab, which is not drawn when the company is
 * missing.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { DashboardExportTab } from "../../../../admin/company/dashboard-export-requests/DashboardExportTab";

const ExportTab = () => <DashboardExportTab {...Route.useLoaderData()} />;

export const Route = createLazyFileRoute("/_authenticated-layout/admin/dashboard/export")({
  component: ExportTab,
});
