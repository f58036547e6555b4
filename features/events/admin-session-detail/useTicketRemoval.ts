/*
 * Removes one ticket from a stored session by reading the session's tickets afresh, leaving that
 * one out and storing the rest as the new list. An error in any of these steps lands in a single
 * catch, which shows a toast and answers false, so a caller gets a boolean rather than a
 * rejection.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { AdminDashboardGatheringIdRouteDocument } from "../admin-event-detail/AdminEventDetail.generated";
import { useGatheringService } from "../admin-event-service/useGatheringService";

/** Answers false when the ticket is still there. */
export const useTicketRemoval = (gatheringId: string, sessionId: string) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "forms.gatheringSession.fields.price.form",
  });
  const client = useApolloClient();
  const { updateSession } = useGatheringService();

  const remove = async (ticketId: string) => {
    // The tickets are sent as a whole list, which must not lack one that somebody has just added.
    const { data } = await client.query({
      query: AdminDashboardGatheringIdRouteDocument,
      variables: { gatheringId },
      fetchPolicy: "network-only",
    });
    const prices = data?.gathering?.sessions.find(({ id }) => id === sessionId)?.prices ?? [];
    // Checked on the fresh answer, not on what the page shows: if one place was taken since,
    // ticketsCount is 1 and this throws before anything is sent.
    if (prices.some(({ id, ticketsCount }) => id === ticketId && ticketsCount > 0))
      throw new Error("Somebody has taken the ticket meanwhile");
    const others = prices
      .filter(({ id }) => id !== ticketId)
      .map(({ id, name, price, maxTicketCount, targets }) => ({
        id,
        name,
        price,
        maxTicketCount,
        targets,
      }));
    // The last argument asks for the real change instead of a dry run. An empty answer counts as a
    // failure too.
    if (!(await updateSession(sessionId, { prices: others }, false)))
      throw new Error("The ticket was not removed");
  };

  return async (ticketId: string): Promise<boolean> => {
    try {
      await remove(ticketId);
      return true;
    } catch {
      toast.error(t("deleteTicketError"));
      return false;
    }
  };
};
