/*
 * Carries out the real change of a session and what follows from it: outdated sums leave the cache
 * and the change is tracked. The plain updateSession is handed out as well, for the dry run that a
 * caller makes before apply. The success toast is separate, because the caller decides whether it
 * fits.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { formatDate } from "../../../core/dates/dates";
import type { GatheringSessionUpdateInput } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import type { GatheringAdminEventUpdateSessionUpdateViewSessionFragment } from "./AdminSessionsUpdateView.generated";

type Session = GatheringAdminEventUpdateSessionUpdateViewSessionFragment;

const moment = (date: Date) => formatDate(date, "DD-MM-YYYY HH:mm");

/** Changes a stored session for real, and tells what was done. */
export const useSessionUpdate = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventUpdateSessionsView" });
  const { cache } = useApolloClient();
  const { track } = useTracking();
  const { updateSession } = useGatheringService();

  const apply = async (session: Session, input: GatheringSessionUpdateInput) => {
    // An answer without a session counts as a failure, so the cache and the tracking are reached
    // only after a stored change.
    const updated = (await updateSession(session.id, input, false))?.gatheringSession;
    if (!updated) throw new Error("The session was not updated");
    // What sums up sessions and tickets isn't in the answer.
    cache.evict({ id: `Gathering:${updated.gathering.id}`, fieldName: "sessionsInfo" });
    // Evicting makes the next read of this field miss the cache, so an outdated value isn't shown
    // from there.
    cache.evict({ id: `GatheringSession:${updated.id}`, fieldName: "isPaid" });
    // Taken from the answer, because the input holds only the changed fields. A session without a
    // maximum is tracked with a quota of 0.
    track("a_gathering_session_updated", {
      event_id: updated.gathering.id,
      event_name: updated.gathering.name,
      session_id: updated.id,
      session_name: updated.name,
      session_participations_quota: updated.maxTicketCount ?? 0,
      session_start_date: moment(updated.sessionStart),
      session_end_date: moment(updated.sessionEnd),
      session_registration_start_date: moment(updated.registrationStart),
      session_registration_end_date: moment(updated.registrationEnd),
    });
  };

  const showSuccess = (session: Session, { prices, ...others }: GatheringSessionUpdateInput) => {
    // The texts about tickets fit only when nothing else was sent: prices together with
    // sessionStart gives the general one.
    if (!prices || Object.keys(others).length > 0) return toast.success(t("success"));
    // With two tickets before, three sent count as an addition; two or fewer count as an update.
    const isAdded = prices.length > session.prices.length;
    return toast.success(t(isAdded ? "successAddPrice" : "successUpdatePrices"));
  };

  return { apply, showSuccess, updateSession };
};
