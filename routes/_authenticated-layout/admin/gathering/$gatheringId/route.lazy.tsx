/*
 * Wraps the event's child routes in its admin page, which gets the path params as props and the
 * matched child as an Outlet.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { AdminEventDetailPage } from "../../../../../features/events/admin-event-detail/AdminEventDetailPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/gathering/$gatheringId")({
  component: EventRoute,
});

function EventRoute() {
  return (
    <AdminEventDetailPage {...Route.useParams()}>
      <Outlet />
    </AdminEventDetailPage>
  );
}
