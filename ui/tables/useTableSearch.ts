import { useNavigate } from "../../core/navigation/useNavigate";
import type { Sort } from "./columns";
import type { DataTablePaging } from "./DataTableFooter";
import type { TableOrder } from "./tableSearch";

interface TableSearch<Id extends string> {
  page?: number | undefined;
  order?: TableOrder<Id> | undefined;
}

const readSort = <Id extends string>(text: string): Sort<Id> | undefined => {
  const [id, direction] = text.split(".") as [Id, Sort["direction"] | undefined];
  return direction && { id, direction };
};

/**
 * A table's page and order, kept in the address alone: they survive a reload, Back and a shared link.
 * Takes the search parameters of the route, which are checked by `pageSearch` and `orderSearch`.
 */
export const useTableSearch = <Id extends string = string>(
  { page = 1, order }: TableSearch<Id>,
  initialSort?: Sort<Id>,
) => {
  const navigate = useNavigate();
  const go = (changes: TableSearch<Id>, replace = false) =>
    void navigate({
      to: ".",
      search: (current: object) => ({ ...current, ...changes }),
      replace,
      resetScroll: false,
    });

  const onPageChange: DataTablePaging["onPageChange"] = (pageIndex, options) =>
    go({ page: pageIndex ? pageIndex + 1 : undefined }, options?.replace);
  const onSortChange = (sort: Sort<Id> | undefined) =>
    go({ page: undefined, order: sort ? `${sort.id}.${sort.direction}` : "none" });

  return {
    page,
    pageIndex: page - 1,
    onPageChange,
    sort: order ? readSort<Id>(order) : initialSort,
    onSortChange,
  };
};
