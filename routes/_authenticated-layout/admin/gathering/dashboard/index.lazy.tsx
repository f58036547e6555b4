/*
 * Fills the dashboard's index path with AdminCurrentEventsView, rendered through the parent
 * layout's Outlet.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminCurrentEventsView } from "../../../../../features/events/admin-event-card/AdminCurrentEventsView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/gathering/dashboard/")({
  component: AdminCurrentEventsView,
});
