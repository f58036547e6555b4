import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { useAttempt } from "../../../core/notices/useAttempt";
import { rested } from "../../../core/timing/rested";

/** Where a decision was taken: in the row itself or in its detail. */
export type DecisionSource = "list" | "list_collapse";

/** The lists of requests, by the names of their queries. */
export type ReviewList = "AdminBeneficiaryProofsView" | "AdminUsersProofsView";

/** Takes one decision after the other, and reads the list and the counts of what waits anew. */
export const useDecisions = (list: ReviewList) => {
  const client = useApolloClient();
  const attempt = useAttempt();
  const [decidingId, setDecidingId] = useState<string>();

  /** Tells whether the decision was taken. */
  const decide = async (
    id: string,
    send: () => Promise<void>,
    onError: (error: unknown) => unknown,
  ): Promise<boolean> => {
    if (decidingId) return false;
    setDecidingId(id);
    const isDone = await attempt(() =>
      send().then(
        () => true,
        (error: unknown) => {
          onError(error);
          return false;
        },
      ),
    );
    // After a failure too: somebody else may have decided meanwhile.
    void refetchedShown(client, [list, "AdminUsersDashboardView"])
      .then(rested)
      .then(() => setDecidingId(undefined));
    return isDone;
  };

  return { decidingId, decide };
};
