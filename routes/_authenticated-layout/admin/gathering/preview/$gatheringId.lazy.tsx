import { createLazyFileRoute } from "@tanstack/react-router";
import { EventError } from "../../../../../features/events/employee-event-page/EventError";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/preview/$gatheringId",
)({
  errorComponent: ({ error }) => <EventError error={error} backTo="/admin/gathering/dashboard" />,
});
