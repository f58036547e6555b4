/*
 * Turns the state of the search hook into a query and hands the answer to the table. The search
 * box, the filter bar and the table change nothing themselves: they call the hook's handlers, the
 * state changes, and the new variables load the next page. A second query counts the members with
 * pending beneficiaries for the toggle in the name column. The display provider surrounds it all,
 * because the table's columns depend on the fields chosen in the dialog.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import type { TreeNode } from "../../../ui/forms/inputs/treeNodes";
import { useLeadBack } from "../../../ui/tables/useLeadBack";
import { UsersExportMenu } from "../users-dashboard-page/UsersExportMenu";
import { UsersCustomFieldsModal } from "../users-table-display/UsersCustomFieldsModal";
import { UsersTableDisplayProvider } from "../users-table-display/UsersTableDisplayProvider";
import { AppliedFilters } from "./AppliedFilters";
import { useUsersListQuery, useUsersWithPendingBeneficiariesQuery } from "./UsersList.generated";
import { UsersTable } from "./UsersTable";
import { useUsersSearch } from "./useUsersSearch";

interface UsersListProps {
  /** Opens a member's page. */
  handleUpdateUserRequest: (userId: string) => void;
  /** The company's people are managed elsewhere. */
  blockCreateUpdateUser: boolean;
  /** The companies below the selected one. */
  subsidiaries: readonly TreeNode[];
}

/** The company's people, searched, filtered and sorted. */
export const UsersList = ({
  handleUpdateUserRequest,
  blockCreateUpdateUser,
  subsidiaries,
}: UsersListProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersListSearchBar" });
  const { id: companyId } = useSelectedCompany();
  const [areFieldsOpen, setAreFieldsOpen] = useState(false);
  // The handlers stay together in list, apart from the values that go into the query.
  const { pageIndex, pageSize, sort, search, filter, ...list } = useUsersSearch();

  // Page 2 with 24 members a page takes 24 and skips 48, as pages count from 0. The sorter becomes
  // an object with the column as its key, or stays undefined. An empty search is left out of the
  // filter rather than sent as "".
  const { data, previousData, loading, error, refetch } = useUsersListQuery({
    variables: {
      companyId,
      take: pageSize,
      skip: pageIndex * pageSize,
      sorter: sort && { [sort.id]: sort.direction },
      filter: { ...filter, ...(search && { search }) },
    },
    fetchPolicy: "network-only",
    notifyOnNetworkStatusChange: true,
  });
  // Uses a fixed filter, so the count doesn't shrink when the list is searched, filtered or paged.
  const pending = useUsersWithPendingBeneficiariesQuery({
    variables: { filter: { beneficiaries: { SOME: { status: { is: "PENDING" } } } } },
    fetchPolicy: "network-only",
  });
  // While new variables load, data is undefined. The previous answer then keeps the rows and the
  // page count in place instead of an empty table.
  const users = (data ?? previousData)?.usersPagination;
  // The condition holds only for an answer that came without error and has no rows, such as page 3
  // after its last member has gone. Without the loading check, a page still on its way would count
  // as empty.
  useLeadBack(
    { pageIndex, pageSize, totalCount: users?.totalCount ?? 0, onPageChange: list.onPageChange },
    !loading && !error && !users?.nodes.length,
  );

  return (
    <UsersTableDisplayProvider>
      <div className="flex min-w-0 flex-col gap-4">
        <div className="flex flex-wrap items-center gap-3">
          <SearchInput
            fullwidth
            defaultValue={search}
            placeholder={t("searchbarPlaceholder")}
            onSearch={list.onSearch}
            className="md:w-auto md:min-w-72 md:flex-1"
          />
          <Button
            variant="stroke"
            color="neutral"
            iconLeft="EditOutline"
            onClick={() => setAreFieldsOpen(true)}
          >
            {t("customFieldsButton")}
          </Button>
          <UsersExportMenu />
        </div>
        <output className="sr-only">
          {loading || !users?.totalCount ? null : t("found", { count: users.totalCount })}
        </output>
        <AppliedFilters filter={filter} onChange={list.onFilterChange} />
        <UsersTable
          loading={loading}
          error={error}
          onRetry={refetch}
          data={users?.nodes ?? []}
          pageIndex={pageIndex}
          pageCount={Math.ceil((users?.totalCount ?? 0) / pageSize)}
          pageSize={pageSize}
          onPageChanged={list.onPageChange}
          onPageSizeChanged={list.onPageSizeChange}
          sorter={sort}
          onSorterChanged={list.onSortChange}
          filter={filter}
          onFilterChanged={list.onFilterChange}
          handleUpdateUser={handleUpdateUserRequest}
          pendingBeneficiaries={pending.data?.usersPagination.totalCount ?? 0}
          blockCreateUpdateUser={blockCreateUpdateUser}
          subsidiaries={subsidiaries}
        />
      </div>
      <UsersCustomFieldsModal isOpen={areFieldsOpen} onClose={() => setAreFieldsOpen(false)} />
    </UsersTableDisplayProvider>
  );
};
