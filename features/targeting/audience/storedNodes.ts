import type { StoredNode } from "./criterion";

export const isNode = (value: unknown): value is StoredNode =>
  typeof value === "object" && value !== null && !Array.isArray(value) && !(value instanceof Date);

/** A member however deep, of a record of which nothing is certain. */
export const dig = (value: unknown, ...path: string[]): unknown => {
  let found = value;
  for (const name of path) found = isNode(found) ? found[name] : undefined;
  return found;
};

export const nodesOf = (list: unknown): StoredNode[] =>
  Array.isArray(list) ? list.filter(isNode) : [];
