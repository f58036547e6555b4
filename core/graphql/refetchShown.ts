import type { ApolloClient } from "@apollo/client";
import type { namedOperations } from "./namedOperations.generated";

/** Reads anew those of the named queries that a screen shows now. Their screens tell of failures. */
export const refetchShown = (
  client: ApolloClient,
  names: readonly (keyof typeof namedOperations.Query)[],
) => {
  const wanted: readonly string[] = names;
  for (const shown of client.getObservableQueries("active"))
    if (shown.queryName && wanted.includes(shown.queryName)) shown.refetch().catch(() => {});
};
