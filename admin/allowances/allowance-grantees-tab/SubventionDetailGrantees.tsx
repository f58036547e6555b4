import { getRouteApi } from "@tanstack/react-router";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import type { SubventionUserArgsSorter } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { useSubventionDetail } from "../allowance-detail-frame/SubventionDetailContext";
import {
  useSubventionDetailGranteesQuery,
  type SubventionDetailGranteeFragment,
} from "./AllowanceGranteesTab.generated";
import { exportGrantees } from "./exportGrantees";
import { GranteeConsumption } from "./GranteeConsumption";
import { GranteeNames } from "./GranteeNames";
import { articlesLeft } from "./granteeShare";

type Row = SubventionDetailGranteeFragment;
type SortId = keyof SubventionUserArgsSorter;

const route = getRouteApi("/_authenticated-layout/admin/subventions/detail/$subventionId/");

/** Who receives the allowance, and how much each household has used. */
export const SubventionDetailGrantees = () => {
  const { t } = useTranslation("translation");
  const { subvention } = useSubventionDetail();
  const [search, setSearch] = useState("");
  const [pageSize, setPageSize] = useState(10);
  const names = useRef(new Map<string, HTMLButtonElement | null>());
  const { pageIndex, onPageChange, sort, onSortChange } = useTableSearch<SortId>(route.useSearch());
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
  if (!subvention) return null;

  const shown = (data ?? previousData)?.subvention;
  const types = shown?.granteesTypes;
  const isUsersOnly = types?.length === 1 && types[0] === "USER";
  const countsArticles =
    subvention.__typename === "SubventionDiscountAmount" ||
    subvention.__typename === "SubventionDiscountPercentage";
  const texts = "SubventionDetailBeneficiaries";

  const columns: DataColumn<Row, SortId>[] = [
    {
      id: "firstName",
      header: t(`${texts}.table.headers.user`),
      sortable: true,
      width: 220,
      cell: (row) =>
        isUsersOnly ? (
          <strong>
            {row.node.firstName} {row.node.lastName}
          </strong>
        ) : (
          <GranteeNames row={row} ref={(title) => void names.current.set(row.node.id, title)} />
        ),
    },
    {
      id: "email",
      header: t(`${texts}.headers.email`),
      sortable: true,
      maxWidth: 280,
      cell: ({ node }) => <span className="block truncate">{node.email}</span>,
    },
    {
      id: "articles",
      header: t(`${texts}.headers.articles`),
      hidden: !countsArticles,
      cell: ({ grantees, quantityConsumed }) => {
        const articles = articlesLeft(subvention, grantees.length, quantityConsumed);
        if (!articles) return t("common:table.cell.notSpecified");
        return (
          <>
            <strong>{articles.current}</strong> / {articles.max}
          </>
        );
      },
    },
    {
      id: "amountConsumed",
      header: t(`${texts}.headers.consumption`),
      sortable: true,
      cell: (row) => <GranteeConsumption subvention={subvention} row={row} />,
    },
  ];

  return (
    <div className="flex flex-col gap-4">
      <div className="flex flex-wrap items-center justify-between gap-3">
        <SearchInput
          shadow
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
