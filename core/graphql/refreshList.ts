import type { ApolloClient, ObservableQuery } from "@apollo/client";
import { fieldsNamed, variablesForShownRows } from "./growingLists";

const latestRuns = new Map<string, symbol>();

/**
 * Call it after a change that removes or moves rows, with the name of the list's field. Stored lists
 * keep old rows behind a shorter answer, so every list of that field is forgotten, whatever its
 * filter; those on screen are read anew, as long as they had grown, and stay visible meanwhile.
 */
export const refreshList = async (client: ApolloClient, fieldName: string): Promise<void> => {
  const run = Symbol(fieldName);
  latestRuns.set(fieldName, run);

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
  const answers = await Promise.allSettled(shown.map(readAnew));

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
