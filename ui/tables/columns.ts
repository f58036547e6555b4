import type { ReactNode } from "react";

export interface Sort {
  /** The sorted column's id. */
  id: string;
  direction: "ASC" | "DESC";
}

export interface DataColumn<Row> {
  id: string;
  header: ReactNode;
  cell: (row: Row, index: number) => ReactNode;
  /** Its header asks for another order: the caller reads the rows anew. */
  sortable?: boolean;
  /** How it is sorted, when that isn't asked for here. */
  sorted?: Sort["direction"] | undefined;
  /** Widths in px; a column is never narrower than its width. */
  width?: number | undefined;
  maxWidth?: number | undefined;
  align?: "start" | "end";
  hidden?: boolean;
}

/** Ascending, descending, then the server's own order again. */
export const nextSort = (sort: Sort | undefined, id: string): Sort | undefined => {
  if (sort?.id !== id) return { id, direction: "ASC" };
  return sort.direction === "ASC" ? { id, direction: "DESC" } : undefined;
};
