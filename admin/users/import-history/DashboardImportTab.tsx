import { getRouteApi } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Card } from "../../../ui/controls/Card";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { Text } from "../../../ui/text/Text";
import type { ImportItemFragment } from "./DashboardImportTab.generated";
import { DashboardImportTabFilters } from "./DashboardImportTabFilters";
import { DashboardImportTabStatusChip } from "./DashboardImportTabStatusChip";
import { DashboardImportTabTypeChip } from "./DashboardImportTabTypeChip";
import { toHistoryFilter, type ImportHistoryFilter } from "./importHistorySearch";
import { ImportRowActions } from "./ImportRowActions";
import { useImportHistory } from "./useImportHistory";

type SortId = "createdAt" | "status" | "type" | "user";

const route = getRouteApi("/_authenticated-layout/admin/dashboard/import");
const pageSize = 10;

const hasFailures = ({ recap }: ImportItemFragment) =>
  Array.isArray(recap?.failure) && recap.failure.length > 0;

const typeCell = ({ type }: ImportItemFragment) => <DashboardImportTabTypeChip type={type} />;
const statusCell = (row: ImportItemFragment) => (
  <DashboardImportTabStatusChip status={row.status} hasAlert={hasFailures(row)} />
);
const actionsCell = (row: ImportItemFragment) => <ImportRowActions row={row} />;

/** What was done with many people at once, when and by whom. */
export const DashboardImportTab = () => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardImportTab" });
  useTrackOnMount("a_import_page_view");
  const company = useSelectedCompany();
  const navigate = useNavigate();
  const search = route.useSearch();
  const filter = toHistoryFilter(search);
  const { pageIndex, onPageChange, sort, onSortChange } = useTableSearch<SortId>(search, {
    id: "createdAt",
    direction: "DESC",
  });
  const { imports, loading, error, refetch } = useImportHistory({
    companyId: company.id,
    filter,
    skip: pageIndex * pageSize,
    take: pageSize,
    ...(sort && { sorter: { [sort.id]: sort.direction } }),
  });

  // From the first page on: a narrower list may be shorter.
  const changeFilter = ({ type: kind, ...next }: ImportHistoryFilter) =>
    void navigate({
      to: ".",
      search: { ...next, kind, order: search.order },
      resetScroll: false,
    });

  const columns: DataColumn<ImportItemFragment, SortId>[] = [
    {
      id: "createdAt",
      header: t("headers.createdAt"),
      sortable: true,
      width: 190,
      cell: ({ createdAt }) => t("createdAt", { createdAt }),
    },
    {
      id: "type",
      header: t("headers.type"),
      sortable: true,
      width: 150,
      cell: typeCell,
    },
    {
      id: "user",
      header: t("headers.user"),
      sortable: true,
      width: 170,
      cell: ({ user }) => user && `${user.firstName} ${user.lastName}`,
    },
    {
      id: "status",
      header: t("headers.status"),
      sortable: true,
      width: 150,
      cell: statusCell,
    },
    {
      id: "actions",
      header: t("headers.actions"),
      width: 120,
      isActions: true,
      cell: actionsCell,
    },
  ];

  return (
    <>
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <Card className="p-0 md:p-0">
        <DashboardImportTabFilters value={filter} onChange={changeFilter} />
        <DataTable
          label={t("title")}
          columns={columns}
          rows={imports?.edges.map(({ node }) => node) ?? []}
          rowKey={({ id }) => id}
          loading={loading}
          error={error}
          onRetry={refetch}
          placeholder={t("noResults")}
          sort={sort}
          onSortChange={onSortChange}
          paging={{
            pageIndex,
            pageSize,
            totalCount: imports?.totalCount ?? 0,
            onPageChange,
            countLabel: (range) => t("countLabel", range),
          }}
        />
      </Card>
    </>
  );
};
