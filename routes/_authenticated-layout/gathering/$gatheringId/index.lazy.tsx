/*
 * Shows one gathering to an employee, or an error screen in its place. Both get the same way back,
 * to the gathering dashboard.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { EventError } from "../../../../features/events/employee-event-page/EventError";
import { EventPage } from "../../../../features/events/employee-event-page/EventPage";

export const Route = createLazyFileRoute("/_authenticated-layout/gathering/$gatheringId/")({
  component: EventScreen,
  // Takes errors from loading as well as from rendering, so the way back must be given here too.
  errorComponent: ({ error }) => <EventError error={error} backTo="/gathering/dashboard" />,
});

function EventScreen() {
  return <EventPage gatheringId={Route.useParams().gatheringId} backTo="/gathering/dashboard" />;
}
