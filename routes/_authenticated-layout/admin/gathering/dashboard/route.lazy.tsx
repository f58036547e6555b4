/*
 * Keeps one dashboard layout around the index and history routes, so switching between them swaps
 * just the Outlet's content.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { AdminGatheringDashboardLayout } from "../../../../../features/events/admin-event-card/AdminGatheringDashboardLayout";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/gathering/dashboard")({
  component: () => (
    <AdminGatheringDashboardLayout>
      <Outlet />
    </AdminGatheringDashboardLayout>
  ),
});
