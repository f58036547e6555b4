import { getRouteApi, Navigate } from "@tanstack/react-router";
import { lazy, Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../shell/layout/AuthenticatedLayoutContext";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { Text } from "../../../ui/text/Text";
import { NoRequests } from "../review/NoRequests";
import type { DecisionSource } from "../review/useDecisions";
import { useReviewFilters } from "../review/useReviewFilters";
import { AdminUsersProofsFilters } from "./AdminUsersProofsFilters";
import { AdminUsersProofTableRowExpansion } from "./AdminUsersProofTableRowExpansion";
import {
  useAdminUsersProofsViewConfigQuery,
  useAdminUsersProofsViewQuery,
  type AdminUsersProofsViewQuery,
} from "./ProofFilesReview.generated";
import { useProofColumns } from "./useProofColumns";
import { useProofReview } from "./useProofReview";

/** Its form loads beside the rest. */
const AdminUsersProofsRejectModal = lazy(async () => ({
  default: (await import("./AdminUsersProofsRejectModal")).AdminUsersProofsRejectModal,
}));

type Company = NonNullable<NonNullable<AdminUsersProofsViewQuery["viewer"]>["company"]>;
type Proof = Company["proofFilesPagination"]["edges"][number]["node"];

const route = getRouteApi("/_authenticated-layout/admin/users/dashboard/users-proofs/");
const pageSize = 10;

const ProofsQueue = () => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminUsersProofsView" });
  const search = route.useSearch();
  const filters = useReviewFilters<ProofFileStatus>(search);
  const { pageIndex, onPageChange, sort, onSortChange } = useTableSearch(search, {
    id: "updatedAt",
    direction: "DESC",
  });
  useTrackOnMount("a_users_proofs-validation-page-view");
  const { data: config } = useAdminUsersProofsViewConfigQuery();
  const { data, previousData, loading, error, refetch } = useAdminUsersProofsViewQuery({
    variables: {
      filter: {
        ...(filters.statuses.length && { statuses: [...filters.statuses] }),
        ...(filters.types.length && { companyConfigIds: [...filters.types] }),
        ...(filters.search && { fullNameOrEmail: filters.search }),
      },
      ...(sort && { sorter: { [sort.id]: sort.direction } }),
      take: pageSize,
      skip: pageIndex * pageSize,
    },
    // A decision changes the lists of other filters too.
    fetchPolicy: "no-cache",
    notifyOnNetworkStatusChange: true,
  });
  const list = (data ?? previousData)?.viewer?.company?.proofFilesPagination;

  const { decidingId, approve, reject } = useProofReview();
  const [rejected, setRejected] = useState<{ row: Proof; source: DecisionSource }>();
  const columns = useProofColumns<Proof>({
    decidingId,
    onApprove: (row) => void approve(row, "list"),
    onReject: (row) => setRejected({ row, source: "list" }),
  });

  return (
    <section className="flex min-w-0 flex-col gap-4">
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <AdminUsersProofsFilters
        {...filters}
        configs={config?.viewer?.company?.proofFileCompanyConfigs ?? []}
      />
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
            view="AdminUsersProofsView"
            isFiltered={filters.isFiltered}
            onReset={() => void filters.reset()}
          />
        }
        sort={sort}
        onSortChange={onSortChange}
        renderDetail={(row) => (
          <AdminUsersProofTableRowExpansion
            proofFile={row}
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
        <AdminUsersProofsRejectModal
          proof={rejected?.row}
          loading={decidingId !== undefined}
          onCancel={() => setRejected(undefined)}
          onReject={async (reason) => {
            if (rejected && (await reject(rejected.row, rejected.source, reason)))
              setRejected(undefined);
          }}
        />
      </Suspense>
    </section>
  );
};

/** The papers that employees have sent, where the company checks them. */
export const AdminUsersProofsView = () => {
  const { featureConfig } = useSelectedCompany();
  return featureConfig.proofFilesConfig?.isEnabled ? (
    <ProofsQueue />
  ) : (
    <Navigate to="/admin/users/dashboard" replace />
  );
};
