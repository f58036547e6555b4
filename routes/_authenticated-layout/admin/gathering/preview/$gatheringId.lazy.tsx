/*
 * Shows the employee event page for one gathering under an admin preview path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { EventPage } from "../../../../../features/events/employee-event-page/EventPage";
import { EventError } from "../../../../../features/events/employee-event-page/EventError";

/**
 * Shared by the page and the error screen, so both lead back to the same place.
 */
const backTo = "/admin/gathering/dashboard";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/preview/$gatheringId",
)({
  component: PreviewScreen,
  errorComponent: ({ error }) => <EventError error={error} backTo={backTo} />,
});

function PreviewScreen() {
  return <EventPage gatheringId={Route.useParams().gatheringId} backTo={backTo} />;
}
