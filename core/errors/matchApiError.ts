import { RestError, type ApiErrorBody } from "../rest/rest";
import { graphqlErrorsOf, type ApiGraphQLError } from "./graphqlErrors";

type ErrorDetails = NonNullable<ApiGraphQLError["extensions"]> | ApiErrorBody;
type Handler = (details?: ErrorDetails) => unknown;

export interface ApiErrorHandlers {
  [code: string]: Handler | undefined;
  default: Handler;
}

/**
 * Calls the handler of an error's code, or `default`. An answer with several GraphQL errors calls
 * one for each; a request without an answer calls `default` once, so that no failure is silent.
 */
export const matchApiError = (error: unknown, handlers: ApiErrorHandlers): unknown => {
  const dispatch = (details: ErrorDetails | undefined) => {
    const handler =
      details?.code && Object.hasOwn(handlers, details.code) && handlers[details.code];
    return handler ? handler(details) : handlers.default();
  };
  const errors = graphqlErrorsOf(error);
  if (!errors.length) return dispatch(error instanceof RestError ? error.body : undefined);
  for (const { extensions } of errors) dispatch(extensions);
  return undefined;
};
