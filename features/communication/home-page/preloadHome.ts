import i18next from "i18next";
import type { GraphqlClient } from "../../../core/graphql/client";
import { SpotlightCarouselDocument } from "../home-spotlight/HomeSpotlight.generated";
import { spotlightVariables } from "../home-spotlight/spotlightQuery";
import { HomeViewDocument } from "./HomePage.generated";

/** Reads anew what the page is drawn from. Its blocks take the answer from the cache. */
export const preloadHome = async (client: GraphqlClient): Promise<void> => {
  await Promise.allSettled([
    client.query({ query: HomeViewDocument, fetchPolicy: "network-only" }),
    client.query({
      query: SpotlightCarouselDocument,
      variables: spotlightVariables,
      fetchPolicy: "network-only",
    }),
    i18next.loadNamespaces(["home", "communication", "gathering"]),
  ]);
};
