/*
 * Connects the event's informations form to navigation, with the event's admin page as the
 * destination of both exits.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { useNavigate } from "../../../../../../core/navigation/useNavigate";
import { AdminEventUpdateInformationsView } from "../../../../../../features/events/event-information-form/AdminEventUpdateInformationsView";

const UpdateRoute = () => {
  const params = Route.useParams();
  const navigate = useNavigate();
  // After an update the data is stored, so a navigation blocker is bypassed with true; a cancel
  // passes false, which leaves a blocker free to step in.
  const openEvent = (ignoreBlocker: boolean) =>
    navigate({ to: "/admin/gathering/$gatheringId", params, ignoreBlocker });
  return (
    <AdminEventUpdateInformationsView
      gatheringId={params.gatheringId}
      onCanceled={() => openEvent(false)}
      onUpdated={() => openEvent(true)}
    />
  );
};

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/update/$gatheringId/informations",
)({ component: UpdateRoute });
