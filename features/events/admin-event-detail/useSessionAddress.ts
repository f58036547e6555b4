/*
 * Reads the session and tab from the address and, once the event is known, navigates to fill in
 * what is missing.
 */
import { useMatch } from "@tanstack/react-router";
import { useEffect, useEffectEvent } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";

interface Event {
  id: string;
  sessions: readonly { id: string; deletedAt: Date | null }[];
}

/** The event's page is always that of one session and one tab: an address without them is completed. */
export const useSessionAddress = (gathering: Event | undefined) => {
  const navigate = useNavigate();
  // Without shouldThrow: false, the address that has no session would throw instead of giving
  // undefined.
  const session = useMatch({
    from: "/_authenticated-layout/admin/gathering/$gatheringId/$sessionId",
    shouldThrow: false,
    select: ({ params, search }) => ({ id: params.sessionId, tab: search.tab }),
  });
  // Undefined when all sessions are deleted; then no navigation follows.
  const firstId = gathering?.sessions.find(({ deletedAt }) => !deletedAt)?.id;
  const sessionId = session?.id ?? firstId;
  const gatheringId = gathering?.id;
  const isComplete = Boolean(session?.tab);

  // Replacing keeps the incomplete address out of the history, where going back would only
  // complete it again.
  const complete = useEffectEvent(() => {
    if (!gatheringId || !sessionId || isComplete) return;
    void navigate({
      to: "/admin/gathering/$gatheringId/$sessionId",
      params: { gatheringId, sessionId },
      search: { tab: "overview" },
      replace: true,
      resetScroll: false,
    });
  });
  useEffect(() => complete(), [gatheringId, sessionId, isComplete]);

  return { sessionId, tab: session?.tab ?? "overview" };
};
