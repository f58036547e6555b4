/*
 * Converts the members of one page into rows, gets the columns from their hook and puts the
 * pagination below. Paging, sorting and filtering are all passed up through callbacks, so the rows
 * shown are just the ones given. Paging is left out when there are no rows or an error is shown.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { DataTable } from "../../../ui/tables/DataTable";
import { TablePagination } from "../../../ui/tables/TablePagination";
import type { UsersListItemFragment } from "./UsersList.generated";
import { toUsersTableRow } from "./usersTableRow";
import { useUsersColumns, type UsersColumnsOptions } from "./useUsersColumns";

interface UsersTableProps extends UsersColumnsOptions {
  loading?: boolean;
  error?: unknown;
  onRetry: () => unknown;
  /** The members of the current page. */
  data: readonly UsersListItemFragment[];
  /**
   * Counts from 0.
   */
  pageIndex: number;
  /**
   * Rounded up by the list: 49 members at 24 a page make 3 pages.
   */
  pageCount: number;
  pageSize: number;
  onPageChanged: (pageIndex: number) => void;
  onPageSizeChanged: (size: number) => void;
  /** Also told whether the member is in another company of the group. */
  handleUpdateUser: (userId: string, isElsewhere: boolean) => void;
}

/**
 * What isn't named here, such as filter, sorter and subsidiaries, stays in options and goes to the
 * columns untouched.
 */
export const UsersTable = ({
  loading = false,
  error,
  onRetry,
  data,
  pageIndex,
  pageCount,
  pageSize,
  onPageChanged,
  onPageSizeChanged,
  handleUpdateUser,
  ...options
}: UsersTableProps) => {
  const { t } = useTranslation();
  const company = useSelectedCompany();
  const columns = useUsersColumns(options);
  // A blocked table gets no click handler at all. Otherwise a row whose company differs from the
  // selected one is reported as elsewhere. The pagination's three ways to move share one handler,
  // which takes the index of the page to go to.
  return (
    <div className="flex min-w-0 flex-col gap-4">
      <DataTable
        label={t("users.allUsersTitle")}
        columns={columns}
        rows={data.map(toUsersTableRow)}
        rowKey={({ id }) => id}
        loading={loading}
        loadingCount={24}
        error={error}
        onRetry={onRetry}
        placeholder={<EmptyState />}
        onRowClick={
          options.blockCreateUpdateUser
            ? undefined
            : ({ id, companyId }) => handleUpdateUser(id, companyId !== company.id)
        }
      />
      {data.length > 0 && !error && (
        <TablePagination
          pageIndex={pageIndex}
          pageCount={pageCount}
          pageSize={pageSize}
          maxPageSize={50}
          pageSizeChanged={onPageSizeChanged}
          previousPage={onPageChanged}
          nextPage={onPageChanged}
          goToPage={onPageChanged}
        />
      )}
    </div>
  );
};
