import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { DataTable, type DataTableProps } from "../../../ui/tables/DataTable";
import type { useTableSearch } from "../../../ui/tables/useTableSearch";
import { Text } from "../../../ui/text/Text";
import { NoRequests } from "./NoRequests";
import type { ReviewList } from "./useDecisions";
import type { useReviewFilters } from "./useReviewFilters";

export const requestPageSize = 10;

interface RequestTableProps<Row, SortId extends string>
  extends
    Pick<DataTableProps<Row, SortId>, "columns" | "error" | "loading" | "onRetry" | "renderDetail">,
    Pick<
      ReturnType<typeof useTableSearch<SortId>>,
      "onPageChange" | "onSortChange" | "pageIndex" | "sort"
    > {
  /** Whose texts. */
  view: ReviewList;
  /** One page of requests; none until it is known. */
  list: { totalCount: number; edges: readonly { node: Row }[] } | undefined;
  filters: Pick<ReturnType<typeof useReviewFilters>, "isFiltered" | "reset">;
  /** The filters themselves. */
  children: ReactNode;
}

/** What employees have handed in, to be decided row by row. */
export const RequestTable = <Row extends { id: string }, SortId extends string>({
  view,
  list,
  filters,
  pageIndex,
  onPageChange,
  children,
  ...table
}: RequestTableProps<Row, SortId>) => {
  const { t } = useTranslation("adminUsers", { keyPrefix: `views.${view}` });
  return (
    <>
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      {children}
      <DataTable
        {...table}
        label={t("title")}
        rows={list?.edges.map(({ node }) => node) ?? []}
        rowKey={({ id }) => id}
        placeholder={
          <NoRequests
            view={view}
            isFiltered={filters.isFiltered}
            onReset={() => void filters.reset()}
          />
        }
        paging={{
          pageIndex,
          pageSize: requestPageSize,
          totalCount: list?.totalCount ?? 0,
          onPageChange,
          countLabel: (rows) => t("table.countLabel", rows),
        }}
      />
    </>
  );
};
