import type { ApolloClient } from "@apollo/client";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { refreshList } from "../../../core/graphql/refreshList";

/** The requests and their count, what allowances and the wallet still hold, the viewer's own share. */
export const refreshAfterDecision = (client: ApolloClient): void => {
  void refreshList(client, "subventionReimbursementRequestPagination", "subventionPagination");
  refetchShown(client, ["RemainingSubventionsButton"]);
};
