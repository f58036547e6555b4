/*
 * Draws the import tab; page, order and filters are validated by the route before it.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { DashboardImportTab } from "../../../../admin/users/import-history/DashboardImportTab";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/dashboard/import")({
  component: DashboardImportTab,
});
