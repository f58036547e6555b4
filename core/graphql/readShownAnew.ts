import type { ApolloClient } from "@apollo/client";

const patience = 3000;

/**
 * Reads anew what the screens show. They keep it, and what is typed into them, when that fails; it
 * is given up after a while.
 */
export const readShownAnew = (client: ApolloClient): Promise<unknown> =>
  Promise.race([
    Promise.allSettled(
      [...client.getObservableQueries("active")]
        .filter(({ options }) => options.fetchPolicy !== "no-cache")
        .map(({ query, variables }) =>
          client.query({ query, variables, fetchPolicy: "network-only" }),
        ),
    ),
    new Promise((resolve) => setTimeout(resolve, patience)),
  ]);
