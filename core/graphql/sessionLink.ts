import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { from, mergeMap, tap } from "rxjs";
import {
  confirmPerson,
  endSession,
  isPersonsPage,
  meetPerson,
  PersonGoneError,
} from "../session/person";
import { hasUnsaved } from "../session/unsaved";

/** What is asked before anybody has signed in. All else comes from the screens of a person. */
const visitorsQueries = new Set<string | undefined>(["RootIndex", "Maintenance"]);

/**
 * Follows who is there. Without a session the API tells of no viewer, and calls that no error. A
 * change is sent only in the name of the person whose page it comes from.
 */
export const sessionLink = new ApolloLink((operation, forward) => {
  const { operationName, operationType } = operation;
  const send = () =>
    forward(operation).pipe(
      tap(({ data, errors }) => {
        const id: unknown = data?.viewer?.id;
        if (typeof id === "string") meetPerson(id);
        const isNobody = data?.viewer === null && !errors?.length;
        if (isNobody && (isPersonsPage() || !visitorsQueries.has(operationName))) {
          endSession();
          // What the screens show of the person stays as it was under their unsaved work.
          if (hasUnsaved()) throw new PersonGoneError("The session has ended");
        }
      }),
    );
  // Signing out is right whoever is there.
  return operationType === OperationTypeNode.MUTATION && operationName !== "logout"
    ? from(confirmPerson()).pipe(mergeMap(send))
    : send();
});
