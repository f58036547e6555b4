import type { ApiGraphQLError } from "../../../core/errors/graphqlErrors";

/** Whether a GraphQL error refuses the size of something that was sent. */
export const hasByteLengthError = (extensions: ApiGraphQLError["extensions"]): boolean =>
  Object.values(extensions?.fields ?? {}).some((rules: unknown) =>
    (Array.isArray(rules) ? rules : Object.keys(Object(rules))).includes("isByteLength"),
  );
