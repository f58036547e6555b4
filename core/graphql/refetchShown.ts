import type { ApolloClient } from "@apollo/client";
import type { namedOperations } from "./namedOperations.generated";

/**
 * Reads anew those of the named queries that a screen shows now. Their screens tell of failures;
 * it settles once all have answered.
 */
export const refetchShown = async (
  client: ApolloClient,
  names: readonly (keyof typeof namedOperations.Query)[],
): Promise<void> => {
  const wanted: readonly string[] = names;
  const shown = [...client.getObservableQueries("active")].filter(
    ({ queryName }) => queryName && wanted.includes(queryName),
  );
  await Promise.allSettled(shown.map((query) => query.refetch()));
};
