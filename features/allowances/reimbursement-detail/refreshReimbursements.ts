import type { ApolloClient } from "@apollo/client";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { refreshList } from "../../../core/graphql/refreshList";

/** After a request was sent, withdrawn or refused: the lists of them, and what allowances have left. */
export const refreshReimbursements = (client: ApolloClient): void => {
  void refreshList(client, "subventionReimbursementRequestPagination", "subventionPagination");
  refetchShown(client, [
    "reimbursementDetail",
    "UserSubventionCardCarousel",
    "RemainingSubventionsButton",
    "AccountInfoRoute",
  ]);
};
