import { ApolloLink } from "@apollo/client";
import { Kind, OperationTypeNode, type DocumentNode } from "graphql";
import { tap } from "rxjs";
import { graphqlErrorsOf, type ApiGraphQLError } from "../errors/graphqlErrors";
import { maintenanceErrorCode } from "./errorLink";
import { oneTimeChanges } from "./oneTimeChanges";

interface Change {
  field: string;
  variables: string;
  page: string;
  key: string;
}

/** Those that nobody knows the outcome of. */
let lost: Change[] = [];

const fieldOf = ({ definitions }: DocumentNode): string => {
  for (const definition of definitions)
    if (definition.kind === Kind.OPERATION_DEFINITION)
      for (const field of definition.selectionSet.selections)
        if (field.kind === Kind.FIELD) return field.name.value;
  return "";
};

const endedBy: Partial<Record<string, readonly string[]>> = oneTimeChanges;

/** Says nothing of the change: nobody has looked at it. */
export const isTurnedAway = ({ name, extensions }: ApiGraphQLError) =>
  name === "UnauthorizedError" || extensions?.code === maintenanceErrorCode;

/**
 * Gives each change a key. When the answer to one that must happen once was lost, and the person sends
 * the same once more, it goes with the same key: the server then answers what it has done already.
 */
export const onceLink = new ApolloLink((operation, forward) => {
  const page = window.location.pathname;
  // Elsewhere it is no second try, nor back from there: what the other page asked for tells of the visit.
  lost = lost.filter((one) => one.page === page);
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  const field = fieldOf(operation.query);
  const variables = JSON.stringify(operation.variables);
  const change = lost.find((one) => one.field === field && one.variables === variables) ?? {
    field,
    variables,
    page,
    key: crypto.randomUUID(),
  };
  const settle = (errors: readonly ApiGraphQLError[] = []) => {
    if (errors.some(isTurnedAway)) return;
    const isDone = !errors.length;
    lost = lost.filter(
      (one) => one !== change && !(isDone && endedBy[one.field]?.includes(change.field)),
    );
  };

  operation.extensions = { ...operation.extensions, idempotencyKey: change.key };
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => settle(errors),
      error: (error: unknown) => {
        const errors = graphqlErrorsOf(error);
        if (errors.length) settle(errors);
        else if (endedBy[field]) lost = [...lost.filter((one) => one !== change), change];
      },
    }),
  );
});
