import type { StoredNode } from "./criterion";
import { dig } from "./storedNodes";
import type { UserConditions, UserQueryFilter } from "./userQueryFilterSchema";

export const userNode = (conditions: UserConditions): UserQueryFilter => ({
  filterType: "user",
  ...conditions,
});

export const allOf = (and: UserQueryFilter[]): UserQueryFilter => ({
  filterType: "operation",
  and,
});

/** The values of a list by which a node chooses people. */
export const listIn = <Name extends keyof UserConditions>(node: StoredNode, name: Name) => {
  type List = (NonNullable<UserConditions[Name]> & { in?: unknown })["in"];
  return node.filterType === "user" ? (dig(node, name, "in") as List) : undefined;
};

/** What a node says of a value that is held by a key. */
export const keyedOperation = (node: StoredNode, name: "metadata" | "proofFilesMetadata") => {
  if (node.filterType !== "user" || !node[name]) return undefined;
  const path = dig(node, name, "path");
  return { key: Array.isArray(path) ? path.join(".") : "", op: dig(node, name, "op") };
};

/** Puts the latest reading of a key in the place of the one before. */
export const withKeyed = <Entry extends { key: string }>(
  known: readonly Entry[] | null | undefined,
  read: Entry,
): Entry[] => {
  const entries = known ?? [];
  return entries.some(({ key }) => key === read.key)
    ? entries.map((entry) => (entry.key === read.key ? read : entry))
    : [...entries, read];
};
