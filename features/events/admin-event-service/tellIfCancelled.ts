import type { ApolloClient } from "@apollo/client";
import i18next from "i18next";
import { toast } from "../../../core/notices/toasts";
import { AdminDashboardGatheringIdRouteDocument } from "../admin-event-detail/AdminEventDetail.generated";
import { tellCancelled } from "./tellCancelled";

const text = "gathering:components.gatheringCartCta.apiErrors.cannotRegisterToCancelledSession";

/**
 * For what has failed: reads the event anew and, when it or the session meant is cancelled by now, says
 * so. True when that was the reason.
 */
export const tellIfCancelled = async (
  client: ApolloClient,
  gatheringId: string,
  sessionId?: string,
): Promise<boolean> => {
  const answer = await client
    .query({
      query: AdminDashboardGatheringIdRouteDocument,
      variables: { gatheringId },
      fetchPolicy: "network-only",
    })
    .catch(() => undefined);
  const event = answer?.data?.gathering;
  const session = event?.sessions.find(({ id }) => id === sessionId);
  if (event?.status === "CANCELLED") tellCancelled();
  else if (session?.cancelledAt) toast.error(i18next.t(text));
  else return false;
  return true;
};
