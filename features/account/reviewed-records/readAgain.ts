import type { ApolloClient } from "@apollo/client";
import type { namedOperations } from "../../../core/graphql/namedOperations.generated";

/**
 * Reads a list anew after a change, so that it is up to date before a form closes. The change itself
 * has succeeded: a list that can't be read says so in its own place.
 */
export const readAgain = async (
  client: ApolloClient,
  name: keyof typeof namedOperations.Query,
): Promise<void> => {
  await Promise.allSettled([client.refetchQueries({ include: [name] })]);
};
