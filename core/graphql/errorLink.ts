import { ErrorLink } from "@apollo/client/link/error";
import { graphqlErrorsOf, type ApiGraphQLError } from "../errors/graphqlErrors";
import { loadPage } from "../links/loadPage";

export const maintenanceErrorCode = "maintenance/in-progress";

/** The page that an error sends the visitor to, unless it shows already. */
const pageForError = ({ extensions, name }: ApiGraphQLError): string | undefined => {
  const path = window.location.pathname;
  if (extensions?.code === maintenanceErrorCode && path !== "/maintenance") return "/maintenance";
  if (name === "UnauthorizedError" && path !== "/auth/login") return "/auth/login";
  return undefined;
};

export const errorLink = new ErrorLink(({ error }) => {
  const errors = graphqlErrorsOf(error);
  for (const graphqlError of errors) {
    const page = pageForError(graphqlError);
    if (page) return loadPage(page);
    console.error("unhandled graphql error", graphqlError);
  }
  if (!errors.length) console.error("[Network error]", error);
});
