import type { ApolloClient } from "@apollo/client";
import { refreshList } from "../../../core/graphql/refreshList";

/**
 * After something was pinned or taken off: a new pin may have pushed out another, of any kind. Reads
 * anew the pins, and every list that marks what is pinned.
 */
export const refreshHighlights = (client: ApolloClient): Promise<void> =>
  refreshList(
    client,
    "highlightPagination",
    "articlesPagination",
    "publicationsPagination",
    "gatheringPagination",
  );
