/*
 * Loads and shows one page of the profiles that a synchronisation has dealt with. The page index
 * and filter come from the parent while the page size is kept here, and together they make up the
 * query's variables, so a change in one of them asks for other rows. DataTable gets the loading,
 * error and empty states along with the rows.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { UserIntegrationProfileUserPaginationFilter } from "../../../core/graphql/types.generated";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable } from "../../../ui/tables/DataTable";
import type { DataTablePaging } from "../../../ui/tables/DataTableFooter";
import { MailAddress } from "../../../ui/text/MailAddress";
import { ProfilePerson } from "./ProfilePerson";
import {
  useUserIntegrationSynchronisationProfilesTableQuery,
  type UserIntegrationSynchronisationProfilesTableRecordFragment as Profile,
} from "./SynchronisationReport.generated";
import { UserIntegrationSynchronisationProfileActionBadge } from "./UserIntegrationSynchronisationProfileActionBadge";

/**
 * The parent owns the page index, so each move between pages has to go through onPageChange.
 */
interface UserIntegrationSynchronisationProfilesTableProps extends Pick<
  DataTablePaging,
  "pageIndex" | "onPageChange"
> {
  companyId: string;
  connectorId: string;
  synchronisationId: string;
  filter: UserIntegrationProfileUserPaginationFilter;
  className?: string;
}

/**
 * The cell renderers stand outside the component because they need nothing from it, and so keep
 * the same identity between renders.
 */
const personCell = ({ node: { user } }: Profile) => <ProfilePerson user={user} />;
/**
 * The linked user's address comes first, then the one the provider gave. With neither, the cell
 * gets an empty string.
 */
const emailCell = ({ node: { user, providerEmail } }: Profile) => (
  <span>
    <MailAddress>{user?.email ?? providerEmail ?? ""}</MailAddress>
  </span>
);
/**
 * The action belongs to the edge, not to the node that holds the person.
 */
const actionCell = ({ action }: Profile) => (
  <UserIntegrationSynchronisationProfileActionBadge action={action} />
);

/** Whom a synchronisation has dealt with, and how. */
export const UserIntegrationSynchronisationProfilesTable = ({
  companyId,
  connectorId,
  synchronisationId,
  filter,
  pageIndex,
  onPageChange,
  className,
}: UserIntegrationSynchronisationProfilesTableProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationProfilesTable.columns",
  });
  const { t: common } = useTranslation("common");
  // Lives only as long as the table is mounted; unlike the page, it isn't in the address.
  const [pageSize, setPageSize] = useState(10);
  const { data, previousData, loading, error, refetch } =
    useUserIntegrationSynchronisationProfilesTableQuery({
      variables: {
        companyId,
        connectorId,
        synchronisationId,
        skip: pageIndex * pageSize,
        take: pageSize,
        filter,
      },
    });
  // Keeps the previous rows and total while other variables load. If a step of the path is null,
  // the table gets no rows and a total of 0.
  const profiles = (data ?? previousData)?.company?.featureConfig.userIntegration?.connector
    ?.synchronisation?.profileUsersPagination;

  const columns: DataColumn<Profile>[] = [
    {
      id: "user",
      header: t("user.header"),
      width: 200,
      isCut: true,
      cell: personCell,
    },
    {
      id: "email",
      header: t("email.header"),
      width: 240,
      isCut: true,
      cell: emailCell,
    },
    { id: "action", header: t("status.header"), width: 150, cell: actionCell },
  ];

  return (
    <DataTable
      label={t("user.header")}
      columns={columns}
      rows={profiles?.edges ?? []}
      rowKey={({ cursor }) => cursor}
      loading={loading}
      error={error}
      onRetry={refetch}
      placeholder={common("emptyState.message")}
      paging={{
        pageIndex,
        pageSize,
        totalCount: profiles?.totalCount ?? 0,
        onPageChange,
        // Goes back to the first page, since the old index means another place at another size:
        // index 3 skips 30 rows at size 10 but 150 at size 50, which may be past the end. The
        // replace option is passed on to the parent's handler.
        onPageSizeChange: (size) => {
          setPageSize(size);
          onPageChange(0, { replace: true });
        },
      }}
      {...(className && { className })}
    />
  );
};
