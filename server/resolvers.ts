import type { Context } from "./context";

/**
 * How one field is answered. Fields without a resolver are read from the record itself; a field
 * that the record does not hold answers "not-implemented", never an invented value.
 */
export type Resolver<Source = never, Args = never> = (
  source: Source,
  args: Args,
  context: Context,
) => unknown;

/** The resolvers of one domain: GraphQL type, then field. */
export type Resolvers = Record<string, Record<string, Resolver>>;
