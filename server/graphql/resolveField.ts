/*
 * Resolves a field in three steps: access is checked, then a registered resolver is asked, and
 * failing that the value is taken from the source object under the field's name.
 */
import type { GraphQLFieldResolver } from "graphql";
import { checkAccess } from "../access/check";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { resolverOf } from "./resolvers";

/** Answers any field of the schema: may the viewer have it, and who knows it? */
export const resolveField: GraphQLFieldResolver<unknown, Context> = (
  source,
  args,
  context,
  info,
) => {
  const type = info.parentType.name;
  // Comes first, so that a refusal thrown here keeps the resolver from running.
  checkAccess({ type, field: info.fieldName, source, args, context });

  const resolver = resolverOf(type, info.fieldName);
  if (resolver) return resolver(source as never, args as never, context);

  const held =
    typeof source === "object" && source !== null
      ? (source as Record<string, unknown>)[info.fieldName]
      : undefined;
  // Null counts as an answer; only undefined is told as not implemented.
  if (held === undefined)
    throw new ApiError("not-implemented", `${type}.${info.fieldName} is not implemented yet`);
  return held;
};
