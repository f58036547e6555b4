import type { Fields } from "./fields";
import { matches } from "./filter";
import { pageOf, type PageArgs } from "./page";
import { sortRows } from "./sort";

export interface ListArgs extends PageArgs {
  filter?: object | null;
  sorter?: object | null;
  sort?: object | null;
}

/** Answers a paginated field: the rows that pass its filter, in its order, one page of them. */
export const listOf = <Row>(rows: Row[], args: ListArgs, fields: Fields<Row> = {}) =>
  pageOf(
    sortRows(
      rows.filter((row) => matches(row, args.filter, fields)),
      args.sorter ?? args.sort,
      fields,
    ),
    args,
  );
