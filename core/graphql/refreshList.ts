import type { ApolloClient, ObservableQuery } from "@apollo/client";
import type { DocumentNode } from "graphql";
import { fieldsNamed, variablesForShownRows } from "./growingLists";
import type { ListName } from "./schemaNames.generated";

const latestRuns = new Map<string, symbol>();

const holdsOneOf = (document: DocumentNode, fieldNames: readonly ListName[]) =>
  fieldNames.some((name) => fieldsNamed(document, name).length);

/** Asks again for the lists of those fields on screen, for as many rows as they show. */
const readShown = (client: ApolloClient, fieldNames: readonly ListName[]) => {
  const readAnew = async (observed: ObservableQuery) => {
    if (observed.options.fetchPolicy === "no-cache") {
      await observed.refetch();
      return undefined;
    }
    const { query } = observed;
    const variables = variablesForShownRows(observed, fieldNames);
    const { data } = await client.query({
      query,
      variables,
      fetchPolicy: "no-cache",
      // An equal request may be under way that left before the change.
      context: { queryDeduplication: false },
    });
    return { query, variables, data };
  };
  const shown = [...client.getObservableQueries("active")].filter(({ query }) =>
    holdsOneOf(query, fieldNames),
  );
  return Promise.allSettled(shown.map(readAnew));
};

/**
 * Call it after a change that removes or moves rows, with the names of the lists' fields. Stored lists
 * keep old rows behind a shorter answer, so every list of those fields is forgotten, whatever its
 * filter; those on screen are read anew, as long as they had grown, and stay visible meanwhile. Name
 * all fields at once: a query that holds several of them is then sent once.
 */
export const refreshList = async (
  client: ApolloClient,
  ...fieldNames: readonly ListName[]
): Promise<void> => {
  const run = Symbol(fieldNames.join());
  for (const name of fieldNames) latestRuns.set(name, run);
  const answers = await readShown(client, fieldNames);
  // A later change has asked again for the others: its answers are the newer ones.
  const latest = fieldNames.filter((name) => latestRuns.get(name) === run);
  const others = fieldNames.filter((name) => !latest.includes(name));
  if (!latest.length) return;

  client.cache.batch({
    update: (cache) => {
      for (const id of Object.keys(cache.extract() as object))
        for (const fieldName of latest) cache.evict({ id, fieldName });
      // A list whose answer failed stays forgotten: its screen asks once more and shows the failure.
      for (const answer of answers)
        if (
          answer.status === "fulfilled" &&
          answer.value &&
          !holdsOneOf(answer.value.query, others)
        )
          cache.writeQuery(answer.value);
    },
  });
};

/**
 * Reads the lists on screen anew, for when nothing is known to have changed: other stored lists of
 * the field, and those whose answer fails, stay as they are.
 */
export const rereadList = async (client: ApolloClient, fieldName: ListName): Promise<void> => {
  const run = latestRuns.get(fieldName);
  const answers = await readShown(client, [fieldName]);
  // Something was changed meanwhile, and asked for again.
  if (latestRuns.get(fieldName) !== run) return;
  for (const answer of answers)
    if (answer.status === "fulfilled" && answer.value)
      client.cache.writeQuery({ ...answer.value, overwrite: true });
};
