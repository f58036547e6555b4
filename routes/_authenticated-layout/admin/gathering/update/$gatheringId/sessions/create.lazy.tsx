/*
 * Connects session creation to navigation: whether the session is created or the form is
 * cancelled, the event's admin page opens.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { useNavigate } from "../../../../../../../core/navigation/useNavigate";
import { AdminEventCreateSessionView } from "../../../../../../../features/events/session-creation/AdminEventCreateSessionView";

const CreateSessionRoute = () => {
  const params = Route.useParams();
  const navigate = useNavigate();
  // True comes from onCreated and skips a navigation blocker that would hold up the exit; false
  // comes from onCanceled and keeps the blocker in force.
  const openEvent = (ignoreBlocker: boolean) =>
    navigate({ to: "/admin/gathering/$gatheringId", params, ignoreBlocker });
  return (
    <AdminEventCreateSessionView
      gatheringId={params.gatheringId}
      onCanceled={() => openEvent(false)}
      onCreated={() => openEvent(true)}
    />
  );
};

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/update/$gatheringId/sessions/create",
)({ component: CreateSessionRoute });
