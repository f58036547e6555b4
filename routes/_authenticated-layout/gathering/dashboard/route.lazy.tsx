/*
 * Frames the gathering dashboard: the view stays mounted while the outlet inside it swaps the
 * child route, such as history.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { GatheringDashboardView } from "../../../../features/events/employee-events-dashboard/GatheringDashboardView";

export const Route = createLazyFileRoute("/_authenticated-layout/gathering/dashboard")({
  component: () => (
    <GatheringDashboardView>
      <Outlet />
    </GatheringDashboardView>
  ),
});
