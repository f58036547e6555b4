import type { ApolloClient } from "@apollo/client";
import type { namedOperations } from "./namedOperations.generated";

type Names = readonly (keyof typeof namedOperations.Query)[];

/** As `refetchShown`, for what must wait until all have answered. False when one of them has failed. */
export const refetchedShown = async (client: ApolloClient, names: Names): Promise<boolean> => {
  const wanted: readonly string[] = names;
  const shown = [...client.getObservableQueries("active")].filter(
    ({ queryName }) => queryName && wanted.includes(queryName),
  );
  const answers = await Promise.allSettled(shown.map((query) => query.refetch()));
  return answers.every(({ status }) => status === "fulfilled");
};

/** Reads anew those of the named queries that a screen shows now. Their screens tell of failures. */
export const refetchShown = (client: ApolloClient, names: Names): void =>
  void refetchedShown(client, names);
