/*
 * Loads the event of a cart, finds the session in it by id, and hands both to GatheringCart. Until
 * both are there it draws the loading layout. If the session is not in the answer, or the query
 * fails with nothing to show, an effect tells it in a toast and goes to the event's page.
 */
import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useGatheringCartViewQuery } from "../session-registration-block/SessionRegistrationBlock.generated";
import { GatheringCart } from "./GatheringCart";
import { GatheringCartLayout } from "./GatheringCartLayout";

interface GatheringCartViewProps {
  gatheringId: string;
  sessionId: string;
}

/** Where people choose their tickets for a session. What can't be joined leads back to the event. */
export const GatheringCartView = ({ gatheringId, sessionId }: GatheringCartViewProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.gatheringCartView" });
  const navigate = useNavigate();
  // Places known already show at once, and are read anew: they go fast.
  const { data, error } = useGatheringCartViewQuery({
    variables: { gatheringId },
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  const gathering = data?.gathering;
  const session = gathering?.sessions.find(({ id }) => id === sessionId);
  // Stays false while no data has come, so that loading is not mistaken for a session that is
  // gone. An answer without the event counts as missing too.
  const isMissing = Boolean(data) && !session;

  // An effect event reads the latest t and navigate without being a dependency, so a new identity
  // of either does not run the effect again and repeat the toast.
  const leave = useEffectEvent(() => {
    toast.error(t("error"), { id: "gathering-cart" });
    // Replaces the history entry, so that going back does not lead to this cart again.
    void navigate({ to: "/gathering/$gatheringId", params: { gatheringId }, replace: true });
  });
  // An error matters only without data: when cached places are shown and the fresh read fails, the
  // cart stays open.
  useEffect(() => {
    if (isMissing) leave();
    else if (error && !data) matchApiError(error, { default: () => leave() });
  }, [isMissing, error, data, gatheringId]);

  // The key makes React build a new cart for another session, so no state of the former one is
  // carried over.
  return gathering && session ? (
    <GatheringCart key={sessionId} gathering={gathering} session={session} />
  ) : (
    <GatheringCartLayout loading gatheringId={gatheringId} />
  );
};
