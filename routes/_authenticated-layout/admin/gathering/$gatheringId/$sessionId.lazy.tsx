/*
 * Renders one session's admin details, with both path ids passed on as props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { GatheringAdminSessionDetails } from "../../../../../features/events/admin-session-detail/GatheringAdminSessionDetails";

/**
 * Route is declared further down, which works because this body runs at render time.
 */
const SessionRoute = () => <GatheringAdminSessionDetails {...Route.useParams()} />;

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/$gatheringId/$sessionId",
)({ component: SessionRoute });
