import type { ApolloClient } from "@apollo/client";
import { refreshList } from "../../../core/graphql/refreshList";

/** The pins, and every list that marks what is pinned. */
const lists = [
  "highlightPagination",
  "articlesPagination",
  "publicationsPagination",
  "gatheringPagination",
];

/** After something was pinned or taken off: a new pin may have pushed out another, of any kind. */
export const refreshHighlights = async (client: ApolloClient): Promise<void> => {
  await Promise.all(lists.map((field) => refreshList(client, field)));
};
