/*
 * Connects the event's access form to navigation: cancelling and saving both open that event's
 * admin page.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { useNavigate } from "../../../../../../core/navigation/useNavigate";
import { AdminEventUpdateAccessView } from "../../../../../../features/events/event-access-form/AdminEventUpdateAccessView";

const UpdateRoute = () => {
  const params = Route.useParams();
  const navigate = useNavigate();
  // The flag tells the two exits apart: a finished update passes true to get past any navigation
  // blocker, while cancelling passes false and stays subject to one.
  const openEvent = (ignoreBlocker: boolean) =>
    navigate({ to: "/admin/gathering/$gatheringId", params, ignoreBlocker });
  return (
    <AdminEventUpdateAccessView
      gatheringId={params.gatheringId}
      onCanceled={() => openEvent(false)}
      onUpdated={() => openEvent(true)}
    />
  );
};

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/gathering/update/$gatheringId/access",
)({ component: UpdateRoute });
