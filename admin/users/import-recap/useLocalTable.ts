/*
 * Keeps the search, sort and page of a table in state and derives the visible rows from them:
 * search first, then sort, then cut out one page.
 */
import { useMemo, useState } from "react";
import type { Sort } from "../../../ui/tables/columns";

const pageSize = 10;

interface LocalTable<Row, SortId extends string> {
  /** Where the search looks, already in lower case. */
  texts: (row: Row) => string[];
  compare: Record<SortId, (a: Row, b: Row) => number>;
}

/** Searches, sorts and pages rows that are all here. */
export const useLocalTable = <Row, SortId extends string>(
  rows: readonly Row[],
  { texts, compare }: LocalTable<Row, SortId>,
) => {
  const [search, setSearch] = useState("");
  const [sort, setSort] = useState<Sort<SortId>>();
  const [pageIndex, setPageIndex] = useState(0);
  // Callers should pass the same texts and compare each time, or this runs on every render.
  const found = useMemo(() => {
    const wanted = search.trim().toLowerCase();
    // An empty search matches every row with at least one text, as every string includes the empty
    // one.
    const matching = rows.filter((row) => texts(row).some((text) => text.includes(wanted)));
    if (!sort) return matching;
    const way = sort.direction === "ASC" ? 1 : -1;
    return matching.toSorted((a, b) => way * compare[sort.id](a, b));
  }, [rows, search, sort, texts, compare]);
  return {
    rows: found.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize),
    sort,
    onSortChange: setSort,
    onSearch: (text: string) => {
      setSearch(text);
      // A shorter result may not reach the current page: 12 matches have nothing at index 2, which
      // begins after 20 rows.
      setPageIndex(0);
    },
    paging: { pageIndex, pageSize, totalCount: found.length, onPageChange: setPageIndex },
  };
};
