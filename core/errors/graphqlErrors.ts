import { CombinedGraphQLErrors, ServerError } from "@apollo/client/errors";

export interface ApiGraphQLError {
  message: string;
  name?: string;
  extensions?: {
    code?: string;
    fields?: unknown;
    exception?: { code?: string };
    [key: string]: unknown;
  };
}

const errorsOfBody = (body: string): readonly ApiGraphQLError[] => {
  try {
    const errors: unknown = JSON.parse(body).errors;
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
};

/** The GraphQL errors of an answer, also of one that came with an HTTP error status. */
export const graphqlErrorsOf = (error: unknown): readonly ApiGraphQLError[] => {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  if (ServerError.is(error)) return errorsOfBody(error.bodyText);
  return [];
};

/** How the API answers somebody who isn't signed in, when it is asked who is there. */
export const isSignedOut = ({ name, extensions }: ApiGraphQLError): boolean =>
  name === "UnauthorizedError" || Boolean(extensions?.code?.startsWith("auth/"));

/** The browser's own error for a request that got no answer. */
export const isNetworkFailure = (error: unknown): boolean =>
  error instanceof TypeError && /fetch|network|load failed/i.test(error.message);

export const hasErrorCode = (error: unknown, code: string): boolean =>
  graphqlErrorsOf(error).some(({ extensions }) => extensions?.code === code);

const isGone = (error: unknown) =>
  graphqlErrorsOf(error).some(({ extensions }) => extensions?.code?.endsWith("/not-found"));

/** What was read; nothing where it is gone. */
export const unlessGone = <Answer>(reading: Promise<Answer>): Promise<Answer | undefined> =>
  reading.catch((error: unknown) => {
    if (isGone(error)) return undefined;
    throw error;
  });
