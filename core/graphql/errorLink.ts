import { ErrorLink } from "@apollo/client/link/error";
import { OperationTypeNode } from "graphql";
import { from, mergeMap, throwError } from "rxjs";
import { graphqlErrorsOf, type ApiGraphQLError } from "../errors/graphqlErrors";
import { endSession, followMaintenance, followRefusal } from "../session/person";
import { readShownAnew } from "./readShownAnew";

export const maintenanceErrorCode = "maintenance/in-progress";

/** The person may have lost their access, or their role, while a page of theirs was open. */
const closedPage = /^company\/(membership|role-admin)-required$/;

/** Goes to the page that an error sends the visitor to, unless it shows already. */
const leaveFor = ({ extensions, name }: ApiGraphQLError): boolean => {
  const path = window.location.pathname;
  if (extensions?.code === maintenanceErrorCode && path !== "/maintenance") {
    followMaintenance();
    return true;
  }
  if (name === "UnauthorizedError" && path !== "/auth/login") {
    endSession();
    return true;
  }
  if (closedPage.test(extensions?.code ?? "")) void followRefusal();
  return false;
};

export const errorLink = new ErrorLink(({ error, operation }) => {
  const errors = graphqlErrorsOf(error);
  for (const graphqlError of errors) {
    if (leaveFor(graphqlError)) return undefined;
    console.error("unhandled graphql error", graphqlError);
  }
  if (errors.length) return undefined;
  // An answer that couldn't be read comes with its text, which may be about people.
  console.error("[Network error]", "bodyText" in error ? error.name : error);
  if (operation.operationType !== OperationTypeNode.MUTATION) return undefined;
  // Nobody knows whether it was done. It may be tried again once the screens show how things are.
  return from(readShownAnew(operation.client)).pipe(mergeMap(() => throwError(() => error)));
});
