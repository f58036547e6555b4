import type { ApolloClient } from "@apollo/client";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { refreshList, rereadList } from "../../../core/graphql/refreshList";

const lists = [
  "highlightPagination",
  "articlesPagination",
  "publicationsPagination",
  "gatheringPagination",
] as const;

/**
 * After something was pinned or taken off: a new pin may have pushed out another, of any kind. Reads
 * anew the pins, and every list that marks what is pinned.
 */
export const refreshHighlights = (client: ApolloClient): Promise<void> =>
  refreshList(client, ...lists);

/**
 * After a failure, when only the answer may have been lost: shows what is pinned by now. What can't be
 * read stays as it is.
 */
export const rereadHighlights = (client: ApolloClient): Promise<unknown> =>
  Promise.all([
    ...lists.map((name) => rereadList(client, name)),
    refetchedShown(client, [
      "AdminDashboardGatheringIdRoute",
      "ArticleDetailsPage",
      "PublicationDetailsPage",
    ]),
  ]);
