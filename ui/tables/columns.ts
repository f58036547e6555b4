import type { ReactNode } from "react";

export interface Sort<Id extends string = string> {
  /** The sorted column's id. */
  id: Id;
  direction: "ASC" | "DESC";
}

interface ColumnContent<Row> {
  header: ReactNode;
  cell: (row: Row, index: number) => ReactNode;
  /** How it is sorted, when that isn't asked for here. */
  sorted?: Sort["direction"] | undefined;
  /** Widths in px: never narrower than its width, and as wide as its maxWidth where there is room. */
  width?: number | undefined;
  maxWidth?: number | undefined;
  /** Its text stays on one line, cut where the width ends; the cell draws one element. */
  isCut?: boolean;
  align?: "start" | "end";
  hidden?: boolean;
  /** Says whose row it is, and stays in sight; the first column does where none is named. */
  isMain?: boolean;
  /** The main cell has a control that does what a press on the row does; otherwise it becomes one. */
  hasOpener?: boolean;
  /**
   * Holds what can be done with the row, and stays in sight at the row's end: the last column only. Where
   * there is little room it stands under the row, but for a menu's single icon.
   */
  isActions?: true | "menu";
}

/** The header of a sortable column asks for another order: the caller then reads the rows anew. */
export type DataColumn<Row, SortId extends string = string> = ColumnContent<Row> &
  ({ id: SortId; sortable: true } | { id: string; sortable?: false });

export const isMainColumn = (columns: readonly DataColumn<never>[], index: number): boolean =>
  index ===
  Math.max(
    0,
    columns.findIndex(({ isMain }) => isMain),
  );

/** Ascending, descending, then the server's own order again. */
export const nextSort = <Id extends string>(
  sort: Sort<Id> | undefined,
  id: Id,
): Sort<Id> | undefined => {
  if (sort?.id !== id) return { id, direction: "ASC" };
  return sort.direction === "ASC" ? { id, direction: "DESC" } : undefined;
};
