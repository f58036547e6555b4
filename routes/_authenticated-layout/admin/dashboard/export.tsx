/*
 * Loads what the export tab needs and hands it over as viewer and company.
 */
import { createFileRoute, notFound } from "@tanstack/react-router";
import { loadViewer } from "../../../../shell/guards/loadViewer";

export const Route = createFileRoute("/_authenticated-layout/admin/dashboard/export")({
  loader: async ({ context }) => {
    const { viewer } = await loadViewer(
      context,
      import("../../../../admin/company/dashboard-export-requests/DashboardExportRequests.generated").then(
        (documents) => documents.AdminDashboardExportDocument,
      ),
    );
    const { company } = viewer;
    // Past this check the company is known to be set, so the tab's props need no null. Without one
    // the route ends as not found.
    if (!company) throw notFound();
    return { viewer, company };
  },
});
