/*
 * Connects the editing of one session to navigation; both exits open the parent event's page, not
 * the session's.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { useNavigate } from "../../../../../../../../core/navigation/useNavigate";
import { AdminEventUpdateSessionsView } from "../../../../../../../../features/events/admin-sessions-update-view/AdminEventUpdateSessionsView";

const UpdateSessionRoute = () => {
  const params = Route.useParams();
  const navigate = useNavigate();
  // The params also hold sessionId, which the target path does not use. Cancelling passes false
  // and respects a navigation blocker, while a completed update passes true to skip it.
  const openEvent = (ignoreBlocker: boolean) =>
    navigate({ to: "/admin/gathering/$gatheringId", params, ignoreBlocker });
  return (
    <AdminEventUpdateSessionsView
      {...params}
      onCanceled={() => openEvent(false)}
      onUpdated={() => openEvent(true)}
    />
  );
};

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/update/$gatheringId/sessions/$sessionId/",
)({ component: UpdateSessionRoute });
