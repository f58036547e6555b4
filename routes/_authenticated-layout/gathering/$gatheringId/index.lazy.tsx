import { createLazyFileRoute } from "@tanstack/react-router";
import { EventError } from "../../../../features/events/employee-event-page/EventError";

export const Route = createLazyFileRoute("/_authenticated-layout/gathering/$gatheringId/")({
  errorComponent: ({ error }) => <EventError error={error} backTo="/gathering/dashboard" />,
});
