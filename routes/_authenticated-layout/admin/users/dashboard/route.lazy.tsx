/*
 * Ties the users dashboard address to its view, in a chunk loaded apart from the route tree.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminUsersDashboardView } from "../../../../../admin/users/users-dashboard-frame/AdminUsersDashboardView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/dashboard")({
  component: AdminUsersDashboardView,
});
