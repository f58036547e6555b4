/*
 * Shows the queue of proofs to an administrator whose company has the feature switched on, and
 * redirects to the users dashboard otherwise. The route's search parameters feed the filters, the
 * sorting and the page, which together form the variables of the list query. One set of decisions
 * is then shared by the table rows, the expanded row and the reject dialog, so they all act on the
 * same state.
 */
import { getRouteApi, Navigate } from "@tanstack/react-router";
import { Suspense } from "react";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { requestPageSize, RequestTable } from "../review/RequestTable";
import { useRequestDecisions } from "../review/useRequestDecisions";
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
const AdminUsersProofsRejectModal = patientLazy(async () => ({
  default: (await import("./AdminUsersProofsRejectModal")).AdminUsersProofsRejectModal,
}));

/**
 * The generated query type is nullable at each step; these two aliases strip that away, so that
 * `Proof` is the node of one edge and types the rows and columns.
 */
type Company = NonNullable<NonNullable<AdminUsersProofsViewQuery["viewer"]>["company"]>;
type Proof = Company["proofFilesPagination"]["edges"][number]["node"];

/**
 * Reads the search of this route by its id, which spares an import of the route itself. The id has
 * to match the route tree.
 */
const route = getRouteApi("/_authenticated-layout/admin/users/dashboard/users-proofs/");

const ProofsQueue = () => {
  const search = route.useSearch();
  const filters = useReviewFilters<ProofFileStatus>(search);
  // Used twice: the query takes the sort and page index from it, and `RequestTable` gets the whole
  // of it, which keeps the controls and the fetched rows on the same page.
  const table = useTableSearch(search, {
    id: "updatedAt",
    direction: "DESC",
  });
  useTrackOnMount("a_users_proofs-validation-page-view");
  // Fetched apart from the list, as the options do not depend on the filters. Until it arrives the
  // type filter has an empty list of options.
  const { data: config } = useAdminUsersProofsViewConfigQuery();
  // Unset filters are left out of the variables altogether: a length of 0 or an empty search is
  // falsy, and spreading a falsy value adds no key. A page index of 2 skips two full pages.
  // `notifyOnNetworkStatusChange` lets `loading` turn true again on a refetch, not just on the
  // first load.
  const { data, previousData, loading, error, refetch } = useAdminUsersProofsViewQuery({
    variables: {
      filter: {
        ...(filters.statuses.length && { statuses: [...filters.statuses] }),
        ...(filters.types.length && { companyConfigIds: [...filters.types] }),
        ...(filters.search && { fullNameOrEmail: filters.search }),
      },
      ...(table.sort && { sorter: { [table.sort.id]: table.sort.direction } }),
      take: requestPageSize,
      skip: table.pageIndex * requestPageSize,
    },
    // A decision changes the lists of other filters too.
    fetchPolicy: "no-cache",
    notifyOnNetworkStatusChange: true,
  });
  // While new variables load, `data` is undefined; the previous result keeps the old rows in place
  // instead of emptying the table.
  const list = (data ?? previousData)?.viewer?.company?.proofFilesPagination;

  const decisions = useRequestDecisions(useProofReview());
  const columns = useProofColumns<Proof>(decisions.ofRows);

  return (
    <section className="flex min-w-0 flex-col gap-4">
      <RequestTable
        view="AdminUsersProofsView"
        list={list}
        filters={filters}
        columns={columns}
        loading={loading}
        error={error}
        onRetry={refetch}
        renderDetail={(row) => (
          <AdminUsersProofTableRowExpansion proofFile={row} {...decisions.ofDetail(row)} />
        )}
        {...table}
      >
        <AdminUsersProofsFilters
          {...filters}
          configs={config?.viewer?.company?.proofFileCompanyConfigs ?? []}
        />
      </RequestTable>
      <Suspense fallback={null}>
        <AdminUsersProofsRejectModal proof={decisions.rejected} {...decisions.ofDialog} />
      </Suspense>
    </section>
  );
};

/** The papers that employees have sent, where the company checks them. */
export const AdminUsersProofsView = () => {
  // Checked outside `ProofsQueue`, so that its queries and its page-view event do not start for a
  // company without the feature. A missing config counts as switched off.
  const { featureConfig } = useSelectedCompany();
  return featureConfig.proofFilesConfig?.isEnabled ? (
    <ProofsQueue />
  ) : (
    <Navigate to="/admin/users/dashboard" replace ignoreBlocker />
  );
};
