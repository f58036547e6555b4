import * as z from "zod/mini";

/** The page of a table in the address, from 1. What is no page is dropped. */
export const pageSearch = z.catch(z.optional(z.int().check(z.gte(1))), undefined);

/** A column with its direction; "none" is the server's own order. */
export type TableOrder<Id extends string> = "none" | `${Id}.ASC` | `${Id}.DESC`;

/** The order of a table in the address, by any of these columns. */
export const orderSearch = <const Id extends string>(
  columns: readonly Id[],
): z.ZodMiniCatch<z.ZodMiniOptional<z.ZodMiniType<TableOrder<Id>>>> => {
  const orders = columns.flatMap((id): TableOrder<Id>[] => [`${id}.ASC`, `${id}.DESC`]);
  return z.catch(z.optional(z.enum<TableOrder<Id>[]>(["none", ...orders])), undefined);
};
