import { getRouteApi } from "@tanstack/react-router";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { Button } from "../../../ui/controls/Button";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { useSubventionDetail } from "../allowance-detail-frame/SubventionDetailContext";
import { useSubventionDetailGranteesQuery } from "./AllowanceGranteesTab.generated";
import { exportGrantees } from "./exportGrantees";
import { useGranteeColumns, type GranteeSort } from "./useGranteeColumns";

const route = getRouteApi("/_authenticated-layout/admin/subventions/detail/$subventionId/");

/** Who receives the allowance, and how much each household has used. */
export const SubventionDetailGrantees = () => {
  const { t } = useTranslation("translation");
  const { subvention } = useSubventionDetail();
  const [search, setSearch] = useState("");
  const [pageSize, setPageSize] = useState(10);
  const names = useRef(new Map<string, HTMLButtonElement | null>());
  const { pageIndex, onPageChange, sort, onSortChange } = useTableSearch<GranteeSort>(
    route.useSearch(),
  );
  const { data, previousData, loading, error, refetch } = useSubventionDetailGranteesQuery({
    variables: {
      subventionId: subvention?.id ?? "",
      take: pageSize,
      skip: pageIndex * pageSize,
      filter: { search },
      sorter: sort ? { [sort.id]: sort.direction } : {},
    },
    fetchPolicy: "cache-and-network",
  });
  const shown = (data ?? previousData)?.subvention;
  const types = shown?.granteesTypes;
  const isUsersOnly = types?.length === 1 && types[0] === "USER";
  const columns = useGranteeColumns({
    subvention,
    isUsersOnly,
    onTitle: (userId, title) => names.current.set(userId, title),
  });
  if (!subvention) return null;

  return (
    <div className="flex flex-col gap-4">
      <div className="flex flex-wrap items-center justify-between gap-3">
        <SearchInput
          shadow
          fullwidth
          className="sm:w-104"
          placeholder={t("SubventionDetailGrantees.searchbarPlaceholder")}
          onSearch={(text) => {
            setSearch(text.trim());
            onPageChange(0, { replace: true });
          }}
        />
        <Button
          variant="stroke"
          color="neutral"
          iconLeft="export"
          onClick={() => void exportGrantees(subvention).catch(showApiError)}
        >
          {t("SubventionDetailGrantees.export")}
        </Button>
      </div>
      <DataTable
        label={t("SubventionDetail.beneficiaries")}
        columns={columns}
        rows={shown?.userPagination.edges ?? []}
        rowKey={({ node }) => node.id}
        loading={loading}
        error={error}
        onRetry={refetch}
        placeholder={t("SubventionDetailGrantees.empty")}
        cellClassName="align-top"
        onRowClick={isUsersOnly ? undefined : ({ node }) => names.current.get(node.id)?.click()}
        sort={sort}
        // A column stays sorted: after descending it ascends again.
        onSortChange={(next) => onSortChange(next ?? (sort && { ...sort, direction: "ASC" }))}
        paging={{
          pageIndex,
          pageSize,
          totalCount: shown?.userPagination.totalCount ?? 0,
          onPageChange,
          onPageSizeChange: (size) => {
            setPageSize(size);
            onPageChange(0, { replace: true });
          },
        }}
      />
    </div>
  );
};
