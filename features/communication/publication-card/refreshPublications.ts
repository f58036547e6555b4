import type { ApolloClient } from "@apollo/client";
import { refetchShown } from "../../../core/graphql/refetchShown";

/** Reads anew what shows posts and their likes, after one of them was changed. */
export const refreshPublications = (client: ApolloClient) =>
  refetchShown(client, ["PublicationList", "PublicationDetailsPage", "ArticleDetailsPage"]);
