import type { ApolloClient, ObservableQuery } from "@apollo/client";
import { fieldsNamed, variablesForShownRows } from "./growingLists";

const latestRuns = new Map<string, symbol>();

/** Asks again for the lists of that field on screen, for as many rows as they show. */
const readShown = (client: ApolloClient, fieldName: string) => {
  const readAnew = async (observed: ObservableQuery) => {
    if (observed.options.fetchPolicy === "no-cache") {
      await observed.refetch();
      return undefined;
    }
    const { query } = observed;
    const variables = variablesForShownRows(observed, fieldName);
    const { data } = await client.query({
      query,
      variables,
      fetchPolicy: "no-cache",
      // An equal request may be under way that left before the change.
      context: { queryDeduplication: false },
    });
    return { query, variables, data };
  };
  const shown = [...client.getObservableQueries("active")].filter(
    ({ query }) => fieldsNamed(query, fieldName).length,
  );
  return Promise.allSettled(shown.map(readAnew));
};

/**
 * Call it after a change that removes or moves rows, with the name of the list's field. Stored lists
 * keep old rows behind a shorter answer, so every list of that field is forgotten, whatever its
 * filter; those on screen are read anew, as long as they had grown, and stay visible meanwhile.
 */
export const refreshList = async (client: ApolloClient, fieldName: string): Promise<void> => {
  const run = Symbol(fieldName);
  latestRuns.set(fieldName, run);
  const answers = await readShown(client, fieldName);
  // A later change has asked again: its answer is the newer one.
  if (latestRuns.get(fieldName) !== run) return;

  client.cache.batch({
    update: (cache) => {
      for (const id of Object.keys(cache.extract() as object)) cache.evict({ id, fieldName });
      // A list whose answer failed stays forgotten: its screen asks once more and shows the failure.
      for (const answer of answers)
        if (answer.status === "fulfilled" && answer.value) cache.writeQuery(answer.value);
    },
  });
};

/**
 * Reads the lists on screen anew, for when nothing is known to have changed: other stored lists of
 * the field, and those whose answer fails, stay as they are.
 */
export const rereadList = async (client: ApolloClient, fieldName: string): Promise<void> => {
  const run = latestRuns.get(fieldName);
  const answers = await readShown(client, fieldName);
  // Something was changed meanwhile, and asked for again.
  if (latestRuns.get(fieldName) !== run) return;
  for (const answer of answers)
    if (answer.status === "fulfilled" && answer.value)
      client.cache.writeQuery({ ...answer.value, overwrite: true });
};
