/*
 * Hands out a function that asks the server for the event, bypassing cached data, and picks one
 * session from it. It rejects when the query fails or the session isn't found, so a caller that
 * gets an answer has a session.
 */
import { useApolloClient } from "@apollo/client/react";
import { GatheringAdminEventUpdateSessionUpdateViewDocument } from "./AdminSessionsUpdateView.generated";

/** Reads a session of an event as it is now. */
export const useReadSession = (gatheringId: string) => {
  const client = useApolloClient();
  return async (sessionId: string) => {
    const { data } = await client.query({
      query: GatheringAdminEventUpdateSessionUpdateViewDocument,
      variables: { gatheringId },
      fetchPolicy: "network-only",
    });
    const session = data?.gathering?.sessions.find(({ id }) => id === sessionId);
    if (!session) throw new Error("The session is gone");
    return session;
  };
};
