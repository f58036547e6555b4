import type { GraphQLFieldResolver } from "graphql";
import { checkAccess } from "../access/check";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { resolverOf } from "./resolvers";
import { restoreStyles } from "./richText";

/** Answers any field of the schema: may the viewer have it, and who knows it? */
export const resolveField: GraphQLFieldResolver<unknown, Context> = (
  source,
  args,
  context,
  info,
) => {
  const type = info.parentType.name;
  const input = type === "Mutation" ? restoreStyles(args) : args;
  checkAccess({ type, field: info.fieldName, source, args: input, context });

  const resolver = resolverOf(type, info.fieldName);
  if (resolver) return resolver(source as never, input as never, context);

  const held =
    typeof source === "object" && source !== null
      ? (source as Record<string, unknown>)[info.fieldName]
      : undefined;
  if (held === undefined)
    throw new ApiError("not-implemented", `${type}.${info.fieldName} is not implemented yet`);
  return held;
};
