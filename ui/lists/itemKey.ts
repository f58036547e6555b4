export type ItemKey = string | number;

const isKey = (value: unknown): value is ItemKey =>
  typeof value === "string" || typeof value === "number";

/** What names an item among its siblings: its key, id or cursor, else its place. */
export const itemKey = (item: object, index: number): ItemKey => {
  const { key, id, cursor } = item as Record<string, unknown>;
  return [key, id, cursor].find(isKey) ?? index;
};
