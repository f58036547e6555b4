/*
 * Mounts the users dashboard page at the index of its path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UsersDashboardPage } from "../../../../../admin/users/users-dashboard-page/UsersDashboardPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/dashboard/")({
  component: UsersDashboardPage,
});
