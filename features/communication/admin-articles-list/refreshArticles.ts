import type { ApolloClient } from "@apollo/client";
import { refreshList } from "../../../core/graphql/refreshList";

/** After an article was added, archived, published or deleted: every list of articles and of pins. */
export const refreshArticles = (client: ApolloClient): Promise<void> =>
  refreshList(client, "articlesPagination", "highlightPagination");
