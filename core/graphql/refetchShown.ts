import type { ApolloClient } from "@apollo/client";
import type { namedOperations } from "./namedOperations.generated";

type Names = readonly (keyof typeof namedOperations.Query)[];

/** As `refetchShown`, for what must wait until all have answered. */
export const refetchedShown = async (client: ApolloClient, names: Names): Promise<void> => {
  const wanted: readonly string[] = names;
  const shown = [...client.getObservableQueries("active")].filter(
    ({ queryName }) => queryName && wanted.includes(queryName),
  );
  await Promise.allSettled(shown.map((query) => query.refetch()));
};

/** Reads anew those of the named queries that a screen shows now. Their screens tell of failures. */
export const refetchShown = (client: ApolloClient, names: Names): void =>
  void refetchedShown(client, names);
