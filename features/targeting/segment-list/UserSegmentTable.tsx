/*
 * Lists the segments of the selected company, a page at a time, with each name leading to that
 * segment's settings. The page and the sort are read from the route's search parameters and go
 * into the query as variables, so a change of either asks for other rows. The answer then fills
 * both the rows and the paging of the table.
 */
import { getRouteApi, Link } from "@tanstack/react-router";
import i18next, { type TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import type { CompanyUserSegmentsSortField } from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { useUserSegmentTableQuery, type UserSegmentTableQuery } from "./UserSegmentTable.generated";

type Segment = NonNullable<
  UserSegmentTableQuery["company"]
>["userSegments"]["edges"][number]["node"];

/**
 * The route is found by its id, without importing its module; the id must stay the same as that of
 * the route which shows this table.
 */
const route = getRouteApi("/_authenticated-layout/admin/segments/");
const pageSize = 10;

/**
 * The id of a sortable column is also the sort field sent to the server, so it must be a value of
 * CompanyUserSegmentsSortField. Built while rendering, for the headers and dates to follow the
 * current language.
 */
const columns = (t: TFunction): DataColumn<Segment, CompanyUserSegmentsSortField>[] => [
  {
    id: "NAME",
    header: t("userSegmentTable.columns.name"),
    sortable: true,
    width: 200,
    cell: ({ id, name }) => (
      <Link
        to="/admin/segments/$segmentId"
        params={{ segmentId: id }}
        className="font-bold hover:text-primary-dark"
      >
        {name}
      </Link>
    ),
  },
  {
    id: "CREATED_AT",
    header: t("userSegmentTable.columns.createdAt"),
    sortable: true,
    width: 190,
    cell: ({ createdAt }) => createdAt.toLocaleString(i18next.language),
  },
  {
    id: "UPDATED_AT",
    header: t("userSegmentTable.columns.updatedAt"),
    sortable: true,
    width: 190,
    cell: ({ updatedAt }) => updatedAt.toLocaleString(i18next.language),
  },
];

export const UserSegmentTable = () => {
  const { t } = useTranslation("userSegment");
  const company = useSelectedCompany();
  const { page, pageIndex, onPageChange, sort, onSortChange } = useTableSearch(route.useSearch(), {
    id: "CREATED_AT",
    direction: "DESC",
  });
  // Rows in the cache show at once while the server is asked all the same, so a segment changed
  // elsewhere gets in.
  const { data, previousData, loading, error, refetch } = useUserSegmentTableQuery({
    variables: {
      companyId: company.id,
      page,
      limit: pageSize,
      ...(sort && { sort: { field: sort.id, order: sort.direction } }),
    },
    fetchPolicy: "cache-and-network",
  });
  // While another page loads, data is undefined; the previous answer keeps the rows and the total
  // count from dropping to nothing.
  const segments = (data ?? previousData)?.company?.userSegments;

  return (
    <DataTable
      label={t("userSegmentListView.title")}
      columns={columns(t)}
      rows={segments?.edges.map(({ node }) => node) ?? []}
      rowKey={({ id }) => id}
      loading={loading}
      error={error}
      onRetry={refetch}
      placeholder={t("userSegmentTable.empty")}
      sort={sort}
      onSortChange={onSortChange}
      paging={{ pageIndex, pageSize, totalCount: segments?.totalCount ?? 0, onPageChange }}
    />
  );
};
