/*
 * Fills the dashboard's history path with AdminHistoryEventsView, which appears inside the parent
 * dashboard route's layout.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminHistoryEventsView } from "../../../../../features/events/admin-event-card/AdminHistoryEventsView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/dashboard/history",
)({
  component: AdminHistoryEventsView,
});
