/*
 * Turns the address's search params into the users list's paging, order, search text and filter,
 * and hands back the callbacks that change them. Every change made here goes through one helper
 * that merges it into the current params, so nothing is held in component state. Changes that can
 * alter which rows fall on a page also clear the page.
 */
import { getRouteApi } from "@tanstack/react-router";
import { useNavigate } from "../../../core/navigation/useNavigate";
import type { Sort } from "../../../ui/tables/columns";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { defaultUsersFilter, excludeDeactivated, type UsersFilter } from "./usersFilter";

const route = getRouteApi("/_authenticated-layout/admin/users/dashboard/");

export type UsersSortId = "lastName" | "nationality";

/** Everything that the list shows by, kept in the address alone. */
export const useUsersSearch = () => {
  const navigate = useNavigate();
  // The defaults fill in only what the address lacks; the remaining params go to useTableSearch.
  const { filter = defaultUsersFilter, size = 20, search, ...table } = route.useSearch();
  const { pageIndex, onPageChange, sort } = useTableSearch<UsersSortId>(table, {
    id: "lastName",
    direction: "ASC",
  });
  // Merges over the params current at navigation time, so the ones not named survive. It replaces
  // the history entry, so going back leaves the list instead of undoing each filter.
  const go = (changes: object) =>
    void navigate({
      to: ".",
      search: (current: object) => ({ ...current, ...changes }),
      replace: true,
      resetScroll: false,
    });
  return {
    pageIndex,
    onPageChange,
    pageSize: size,
    // A page number counts in units of the size: page 3 of 20 rows starts elsewhere than page 3 of
    // 50, so it is dropped.
    onPageSizeChange: (next: number) => go({ size: next, page: undefined }),
    sort,
    // The page stays: it is only read in another order.
    onSortChange: ({ id, direction }: Sort<UsersSortId>) => go({ order: `${id}.${direction}` }),
    search,
    // Text of blanks alone trims to an empty string and becomes undefined, the same as no search.
    onSearch: (text: string) => go({ search: text.trim() || undefined, page: undefined }),
    filter,
    onFilterChange: (next: UsersFilter) =>
      go({ filter: excludeDeactivated(next), page: undefined }),
  };
};
