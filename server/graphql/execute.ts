/*
 * Answers one GraphQL request: the query is parsed and validated, or taken from the accepted
 * documents, then executed with a single resolver for the fields, and its errors are put in the
 * client's form. A query that can't run gives status 400. Errors of single fields leave the status
 * at 200 and stand beside the data.
 */
import { execute, GraphQLError, parse, specifiedRules, validate, type DocumentNode } from "graphql";
import type { Context } from "../context";
import { ApiError, ConnectionLost, UnauthorizedError } from "../errors";
import { resolveWithHabits } from "./outsideHabits";
import { resolveField } from "./resolveField";
import { schema } from "./schema";

interface GraphQLRequest {
  query: string;
  variables?: Record<string, unknown> | null;
  operationName?: string | null;
}

export interface GraphQLAnswer {
  status: 200 | 400;
  body: { data?: Record<string, unknown> | null; errors?: object[] };
}

/** An error as the client reads it. A fault of the backend itself is logged, and told only as one. */
const formatError = (error: GraphQLError): object => {
  // GraphQL wraps what a resolver throws; the error thrown is found in originalError.
  const cause = error.originalError;
  const { locations, path } = error.toJSON();
  if (cause instanceof ApiError) {
    const extensions = { code: cause.code, ...cause.details };
    const name = cause instanceof UnauthorizedError ? { name: cause.name } : {};
    return { ...name, message: cause.message, locations, path, extensions };
  }
  // Anything else a resolver threw is a fault: the log gets its details, the client a fixed
  // message.
  if (cause && !(cause instanceof GraphQLError)) {
    console.error("The local backend failed:", cause);
    return { message: "Internal error", locations, path, extensions: { code: "default" } };
  }
  return {
    message: error.message,
    locations,
    path,
    extensions: { code: "default", ...error.extensions },
  };
};

const refused = (errors: readonly GraphQLError[]): GraphQLAnswer => ({
  status: 400,
  body: {
    errors: errors.map((error) => ({
      ...error.toJSON(),
      extensions: { code: "graphql/refused-query" },
    })),
  },
});

/** Documents that passed, so that each is read and checked once. */
const accepted = new Map<string, DocumentNode>();

const read = (query: string): DocumentNode | readonly GraphQLError[] => {
  const known = accepted.get(query);
  if (known) return known;
  try {
    const document = parse(query, { maxTokens: 20_000 });
    const errors = validate(schema, document, specifiedRules);
    // Refused queries aren't kept, so they are checked again each time. Once 2,000 are held, new
    // ones still run but are read anew at each request.
    if (errors.length > 0) return errors;
    if (accepted.size < 2_000) accepted.set(query, document);
    return document;
  } catch (error) {
    // A syntax error becomes a list like the validation errors; other exceptions go on to the
    // caller.
    if (error instanceof GraphQLError) return [error];
    throw error;
  }
};

export const answerGraphQL = async (
  request: GraphQLRequest,
  context: Context,
): Promise<GraphQLAnswer> => {
  const document = read(request.query);
  // Only a document has a kind; otherwise read gave a list of errors.
  if (!("kind" in document)) return refused(document);

  const result = await execute({
    schema,
    document,
    contextValue: context,
    variableValues: request.variables,
    operationName: request.operationName,
    fieldResolver: process.env.API_HABITS ? resolveWithHabits : resolveField,
  });
  // One field that lost the connection drops the whole answer, even if others succeeded: the
  // exception is thrown again for the caller instead of being told as a field's error.
  if (result.errors?.some((error) => error.originalError instanceof ConnectionLost))
    throw new ConnectionLost();
  // Without data nothing ran: the variables or the operation's name are wrong.
  if (!("data" in result)) return refused(result.errors ?? []);
  // Without errors this sets the member to undefined, which JSON leaves out.
  return { status: 200, body: { ...result, errors: result.errors?.map(formatError) } };
};
