/*
 * Shows the company's allowances as a table that can be searched, sorted and paged, and leads from
 * each row to the page for it. Page and sorting come from the route's search parameters, while
 * search text and page size are local state; together they form the variables of the query. Row
 * actions go to the duplication hook or, for deleting, set the allowance that opens the dialog.
 */
import { getRouteApi } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { presentItems } from "../../../core/graphql/presentItems";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { DataTable } from "../../../ui/tables/DataTable";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { isSubventionDraftOrConfirmed } from "../funnel-state/getSubventionFunnelStep";
import {
  useSubventionsListQuery,
  type SubventionsListItemFragment,
} from "./AllowancesList.generated";
import { resumeStep } from "./resumeStep";
import { SubventionDeleteDialog } from "./SubventionDeleteDialog";
import { SubventionSearch } from "./SubventionSearch";
import { useSubventionDuplication } from "./useSubventionDuplication";
import { useSubventionsColumns, type SubventionSort } from "./useSubventionsColumns";

const route = getRouteApi("/_authenticated-layout/admin/subventions/list/");

/** All allowances of the company, whatever their state. */
export const SubventionsList = () => {
  const { t } = useTranslation("translation");
  const { track } = useTracking();
  const navigate = useNavigate();
  const { id: companyId } = useSelectedCompany();
  const [search, setSearch] = useState("");
  const [pageSize, setPageSize] = useState(10);
  // The allowance the delete dialog asks about; undefined keeps the dialog closed.
  const [toDelete, setToDelete] = useState<SubventionsListItemFragment>();
  const { duplicate, isDuplicating } = useSubventionDuplication();
  const { pageIndex, onPageChange, sort, onSortChange } = useTableSearch<SubventionSort>(
    route.useSearch(),
  );
  useTrackOnMount("a_benefits_page_view");

  // The server does the paging: page index 2 at 10 rows a page skips 20 rows. Without a chosen
  // column an empty sorter is sent.
  const { data, previousData, loading, error, refetch } = useSubventionsListQuery({
    variables: {
      companyId,
      take: pageSize,
      skip: pageIndex * pageSize,
      filter: { name: { search } },
      sorter: sort ? { [sort.id]: sort.direction } : {},
    },
    // Stored lists of allowances run over all pages.
    fetchPolicy: "no-cache",
  });
  // While another page or search loads, the rows read before stay in place instead of the table
  // going empty.
  const list = (data ?? previousData)?.company?.subventionPagination;

  const handleSearch = (text: string) => {
    // The field reports its text once at the start too. Without this check that first empty text
    // would throw a visitor who arrives on a later page back to the first one.
    if (text === search) return;
    setSearch(text);
    // A new search may have fewer pages, so it starts at the first. Replacing the history entry
    // keeps each search from adding a step to go back through.
    onPageChange(0, { replace: true });
    if (text) track("a_benefits_benefits-search_search");
  };
  // Drafts and confirmed allowances go on in the funnel at the step still to be done; those in
  // other states open their detail page. For a copy the funnel's drawer is opened as well.
  const open = (subvention: SubventionsListItemFragment) => {
    const { id: subventionId, name, state, duplicatedFrom } = subvention;
    track("a_benefits_benefits-list-click", { benefit_id: subventionId, benefit_name: name });
    void (isSubventionDraftOrConfirmed(state)
      ? navigate({
          to: "/admin/subventions/funnel/$subventionId",
          params: { subventionId },
          search: { step: resumeStep(subvention), isDrawerOpen: Boolean(duplicatedFrom) },
        })
      : navigate({ to: "/admin/subventions/detail/$subventionId", params: { subventionId } }));
  };
  const columns = useSubventionsColumns({
    // The promise is dropped on purpose; progress shows through isDuplicating, which puts the
    // table in its loading state.
    onDuplicate: (subvention) => void duplicate(subvention),
    onDelete: setToDelete,
  });

  return (
    <div className="flex flex-col gap-4">
      <div className="max-w-md">
        <SubventionSearch
          onSearch={handleSearch}
          placeholder={t("SubventionsList.table.search.placeholder")}
        />
      </div>
      <DataTable
        label={t("CompanySubventionsPage.subventionsList")}
        columns={columns}
        rows={presentItems(list?.edges).map(({ node }) => node)}
        rowKey={({ id }) => id}
        loading={loading || isDuplicating}
        error={error}
        onRetry={refetch}
        placeholder={t("SubventionsList.empty")}
        onRowClick={open}
        sort={sort}
        // A column stays sorted: after descending it ascends again.
        onSortChange={(next) => onSortChange(next ?? (sort && { ...sort, direction: "ASC" }))}
        paging={{
          pageIndex,
          pageSize,
          totalCount: list?.totalCount ?? 0,
          onPageChange,
          onPageSizeChange: (size) => {
            setPageSize(size);
            // The index counts pages of the old size: index 5 skips 50 rows at 10 a page, but
            // would skip 250 at 50 a page, perhaps past the end.
            onPageChange(0, { replace: true });
          },
        }}
      />
      <SubventionDeleteDialog subvention={toDelete} onClose={() => setToDelete(undefined)} />
    </div>
  );
};
