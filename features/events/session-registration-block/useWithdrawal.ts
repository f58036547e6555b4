/*
 * Sends the withdrawals of one or more sessions and takes care of what follows: telling the
 * caller, reading the data anew, tracking and a notice. Sessions go one by one through
 * withdrawSession, while withdraw holds the busy flag and turns a failure into false. The caller
 * gets withdraw wrapped in attempt, along with isBusy.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { formatIsoDate } from "../../../core/dates/dates";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { refreshPlaces } from "./refreshPlaces";
import { useGatheringUserDeleteTicketMutation } from "./SessionRegistrationBlock.generated";

export interface SessionWithdrawal {
  sessionId: string;
  tickets: { priceId: string; quantity: number }[];
}

/** Gives free places back, one session after the other; the first failure stops it. */
export const useWithdrawal = (gatheringId: string, onWithdrawn: (sessionId: string) => void) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserDeleteTicket" });
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const { track } = useTracking();
  const attempt = useAttempt();
  const [send] = useGatheringUserDeleteTicketMutation();
  const [isBusy, setIsBusy] = useState(false);

  const withdrawSession = async ({ sessionId, tickets }: SessionWithdrawal) => {
    // The mutation wants the owner with each price, so the signed-in user's id is added to every
    // entry.
    const { data } = await send({
      variables: {
        gatheringSessionId: sessionId,
        input: tickets.map((ticket) => ({ ...ticket, userId })),
      },
    });
    // Called per session and before the refresh, so the caller knows what is already done even if
    // a later session fails.
    onWithdrawn(sessionId);
    // refreshPlaces doesn't reject, so a failed reload can't make a finished withdrawal look like
    // an error.
    await refreshPlaces(client, gatheringId);
    // An answer without the session skips the tracking but still counts as a success.
    const session = data?.gatheringSessionTicketDelete?.gatheringSession;
    if (session)
      track("u_gathering_session-participation_withdraw", {
        event_id: gatheringId,
        session_id: session.id,
        session_end_date: formatIsoDate(session.sessionEnd),
        session_name: session.name,
        event_name: session.gathering.name,
      });
  };

  /** True once everything has been given back. */
  const withdraw = async (sessions: SessionWithdrawal[]): Promise<boolean> => {
    if (isBusy) return false;
    setIsBusy(true);
    try {
      // Awaited in turn. If the second of three fails, the first stays given back, the third is
      // not sent, and the result is false with the error notice.
      for (const session of sessions) await withdrawSession(session);
      toast.success(t("success"));
      return true;
    } catch {
      toast.error(t("error"));
      // They may be given back already: in another tab, or the answer got lost.
      await refreshPlaces(client, gatheringId);
      return false;
    } finally {
      // Runs after success and failure alike; without it one error would block further
      // withdrawals, as withdraw returns at once while busy.
      setIsBusy(false);
    }
  };
  return {
    withdraw: (sessions: SessionWithdrawal[]) => attempt(() => withdraw(sessions)),
    isBusy,
  };
};
