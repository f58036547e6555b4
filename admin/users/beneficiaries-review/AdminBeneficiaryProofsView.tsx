import { getRouteApi } from "@tanstack/react-router";
import { lazy, Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { Text } from "../../../ui/text/Text";
import { NoRequests } from "../review/NoRequests";
import type { DecisionSource } from "../review/useDecisions";
import { useReviewFilters } from "../review/useReviewFilters";
import { AdminBeneficiaryProofsFilters } from "./AdminBeneficiaryProofsFilters";
import { AdminBeneficiaryProofTableRowExpansion } from "./AdminBeneficiaryProofTableRowExpansion";
import {
  useAdminBeneficiaryProofsViewQuery,
  type AdminBeneficiaryProofsViewQuery,
} from "./BeneficiariesReview.generated";
import { useBeneficiaryColumns } from "./useBeneficiaryColumns";
import { useBeneficiaryReview } from "./useBeneficiaryReview";

/** Its form loads beside the rest. */
const AdminBeneficiaryRejectModal = lazy(async () => ({
  default: (await import("./AdminBeneficiaryRejectModal")).AdminBeneficiaryRejectModal,
}));

type Company = NonNullable<NonNullable<AdminBeneficiaryProofsViewQuery["viewer"]>["company"]>;
type Beneficiary = Company["beneficiaryPagination"]["edges"][number]["node"];

const route = getRouteApi("/_authenticated-layout/admin/users/dashboard/beneficiaries-proofs/");
const pageSize = 10;

/** The families that employees have declared, those first that wait for a decision. */
export const AdminBeneficiaryProofsView = () => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminBeneficiaryProofsView" });
  const search = route.useSearch();
  const filters = useReviewFilters(search);
  const { pageIndex, onPageChange, sort, onSortChange } = useTableSearch(search, {
    id: "updatedAt",
    direction: "DESC",
  });
  const { data, previousData, loading, error, refetch } = useAdminBeneficiaryProofsViewQuery({
    variables: {
      filter: {
        ...(filters.statuses.length && { statuses: [...filters.statuses] }),
        ...(filters.search && { user: { search: filters.search } }),
      },
      ...(sort && { sorter: [{ field: sort.id, direction: sort.direction }] }),
      take: pageSize,
      skip: pageIndex * pageSize,
    },
    // Decisions take rows away, and the list of one filter is not that of another.
    fetchPolicy: "no-cache",
    notifyOnNetworkStatusChange: true,
  });
  const list = (data ?? previousData)?.viewer?.company?.beneficiaryPagination;

  const { decidingId, approve, reject } = useBeneficiaryReview();
  const [rejected, setRejected] = useState<{ row: Beneficiary; source: DecisionSource }>();
  const columns = useBeneficiaryColumns<Beneficiary>({
    decidingId,
    onApprove: (row) => void approve(row, "list"),
    onReject: (row) => setRejected({ row, source: "list" }),
  });

  return (
    <section className="flex min-w-0 flex-col gap-4">
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <AdminBeneficiaryProofsFilters {...filters} />
      <DataTable
        label={t("title")}
        columns={columns}
        rows={list?.edges.map(({ node }) => node) ?? []}
        rowKey={({ id }) => id}
        loading={loading}
        error={error}
        onRetry={refetch}
        placeholder={
          <NoRequests
            view="AdminBeneficiaryProofsView"
            isFiltered={filters.isFiltered}
            onReset={() => void filters.reset()}
          />
        }
        sort={sort}
        onSortChange={onSortChange}
        renderDetail={(row) => (
          <AdminBeneficiaryProofTableRowExpansion
            beneficiary={row}
            loading={decidingId === row.id}
            onApprove={() => void approve(row, "list_collapse")}
            onReject={() => setRejected({ row, source: "list_collapse" })}
          />
        )}
        paging={{
          pageIndex,
          pageSize,
          totalCount: list?.totalCount ?? 0,
          onPageChange,
          countLabel: (rows) => t("table.countLabel", rows),
        }}
      />
      <Suspense fallback={null}>
        <AdminBeneficiaryRejectModal
          beneficiary={rejected?.row}
          loading={decidingId !== undefined}
          onCancel={() => setRejected(undefined)}
          onReject={async (rejection) => {
            if (rejected && (await reject(rejected.row, rejected.source, rejection)))
              setRejected(undefined);
          }}
        />
      </Suspense>
    </section>
  );
};
