import type { GraphqlClient } from "../../../core/graphql/client";

/** Asks for the page's data while its code is still on its way. The page tells of a failure. */
export const homeLoader = ({ context }: { context: { graphqlClient: GraphqlClient } }): void => {
  void import("./preloadHome")
    .then(({ preloadHome }) => preloadHome(context.graphqlClient))
    .catch(() => {});
};
