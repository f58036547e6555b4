/*
 * Draws the general tab at the dashboard's own address, inside the frame of the dashboard route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { DashboardGeneralTab } from "../../../../admin/company/dashboard-general-tab/DashboardGeneralTab";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/dashboard/")({
  component: DashboardGeneralTab,
});
