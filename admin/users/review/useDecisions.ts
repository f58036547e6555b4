import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { ChangedError } from "../../../core/graphql/asShown";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { useAttempt } from "../../../core/notices/useAttempt";
import { rested } from "../../../core/timing/rested";
import { useEnsureAsHandedIn, type Decision, type HandedIn } from "./useEnsureAsHandedIn";

/** Where a decision was taken: in the row itself or in its detail. */
export type DecisionSource = "list" | "list_collapse";

/** The lists of requests, by the names of their queries. */
export type ReviewList = "AdminBeneficiaryProofsView" | "AdminUsersProofsView";

/** A colleague has decided the same. */
const isDecided = (error: unknown) =>
  graphqlErrorsOf(error).some(({ extensions }) => extensions?.code?.endsWith("/already-processed"));

/** Takes one decision after the other, and reads the list and the counts of what waits anew. */
export const useDecisions = (list: ReviewList) => {
  const client = useApolloClient();
  const attempt = useAttempt();
  const ensureAsHandedIn = useEnsureAsHandedIn();
  const [decidingId, setDecidingId] = useState<string>();

  /** Tells whether the question is settled: decided, or about something else by now. */
  const decide = async (
    request: HandedIn & { user: { id: string } },
    decision: Decision,
    send: () => Promise<void>,
    onError: (error: unknown) => unknown,
  ): Promise<boolean> => {
    if (decidingId) return false;
    setDecidingId(request.id);
    const isSettled = await attempt(async () => {
      try {
        await ensureAsHandedIn(request.user.id, request, decision);
        await send();
        return true;
      } catch (error) {
        onError(error);
        return error instanceof ChangedError || isDecided(error);
      }
    });
    // After a failure too: somebody else may have decided meanwhile.
    void refetchedShown(client, [list, "AdminUsersDashboardView"])
      .then(rested)
      .then(() => setDecidingId(undefined));
    return isSettled;
  };

  return { decidingId, decide };
};
