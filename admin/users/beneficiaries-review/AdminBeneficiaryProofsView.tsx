/*
 * Shows the selected page of the company's beneficiaries in a table with filters, sorting and
 * expandable rows. The route's search parameters feed the filters and the table state, these
 * become the query's variables, and the answer goes to the table. Decisions are set up once and
 * handed out in three parts: to the buttons in the rows, to the expanded detail and to the
 * rejection dialog. The three therefore work on the same state, and a rejection begun in a row or
 * a detail opens the one dialog below the table.
 */
import { getRouteApi } from "@tanstack/react-router";
import { Suspense } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { requestPageSize, RequestTable } from "../review/RequestTable";
import { useRequestDecisions } from "../review/useRequestDecisions";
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
const AdminBeneficiaryRejectModal = patientLazy(async () => ({
  default: (await import("./AdminBeneficiaryRejectModal")).AdminBeneficiaryRejectModal,
}));

type Company = NonNullable<NonNullable<AdminBeneficiaryProofsViewQuery["viewer"]>["company"]>;
/**
 * The row type follows the query's own selection, so a field removed there fails to compile where
 * a row uses it.
 */
type Beneficiary = Company["beneficiaryPagination"]["edges"][number]["node"];

const route = getRouteApi("/_authenticated-layout/admin/users/dashboard/beneficiaries-proofs/");

/** The families that employees have declared, those first that wait for a decision. */
export const AdminBeneficiaryProofsView = () => {
  const search = route.useSearch();
  const filters = useReviewFilters(search);
  const table = useTableSearch(search, {
    id: "updatedAt",
    direction: "DESC",
  });
  // Empty filters and a missing sort are left out of the variables instead of being sent empty.
  // Pages count from zero: page index 2 skips two full pages and takes the third.
  const { data, previousData, loading, error, refetch } = useAdminBeneficiaryProofsViewQuery({
    variables: {
      filter: {
        ...(filters.statuses.length && { statuses: [...filters.statuses] }),
        ...(filters.search && { user: { search: filters.search } }),
      },
      ...(table.sort && { sorter: [{ field: table.sort.id, direction: table.sort.direction }] }),
      take: requestPageSize,
      skip: table.pageIndex * requestPageSize,
    },
    // Decisions take rows away, and the list of one filter is not that of another.
    fetchPolicy: "no-cache",
    notifyOnNetworkStatusChange: true,
  });
  // Apollo clears data while other variables load, so the previous list stays on screen until the
  // new one arrives. On the first load both are undefined, and so is the list.
  const list = (data ?? previousData)?.viewer?.company?.beneficiaryPagination;

  const decisions = useRequestDecisions(useBeneficiaryReview());
  const columns = useBeneficiaryColumns<Beneficiary>(decisions.ofRows);

  // The dialog has its own Suspense with an empty fallback, so the table stays visible while the
  // dialog's code loads.
  return (
    <section className="flex min-w-0 flex-col gap-4">
      <RequestTable
        view="AdminBeneficiaryProofsView"
        list={list}
        filters={filters}
        columns={columns}
        loading={loading}
        error={error}
        onRetry={refetch}
        renderDetail={(row) => (
          <AdminBeneficiaryProofTableRowExpansion beneficiary={row} {...decisions.ofDetail(row)} />
        )}
        {...table}
      >
        <AdminBeneficiaryProofsFilters {...filters} />
      </RequestTable>
      <Suspense fallback={null}>
        <AdminBeneficiaryRejectModal beneficiary={decisions.rejected} {...decisions.ofDialog} />
      </Suspense>
    </section>
  );
};
