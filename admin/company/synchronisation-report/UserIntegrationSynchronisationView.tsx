/*
 * Shows the report of one synchronisation: a header, its state and, once completed, the profiles
 * with search and filter. The view's own query finds the connector and the synchronisation and is
 * handed to the polling hook with the current status. Search text, statuses and page live in the
 * address; the search bar changes them by navigating, and the table receives them as filter and
 * page index. The table runs its own query, so narrowing the list leaves the header and state
 * alone.
 */
import { getRouteApi } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { Text } from "../../../ui/text/Text";
import { usePollingWhileRunning } from "../connector-screen/usePollingWhileRunning";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";
import { SynchronisationNotFound } from "./SynchronisationNotFound";
import { toProfileFilter, type ProfileFilterKey } from "./synchronisationProfileActionFilter";
import { useUserIntegrationSynchronisationViewQuery } from "./SynchronisationReport.generated";
import { SynchronisationStatusAlert } from "./SynchronisationStatusAlert";
import { UserIntegrationSynchronisationProfilesTable } from "./UserIntegrationSynchronisationProfilesTable";
import { UserIntegrationSynchronisationSearchAndFilter } from "./UserIntegrationSynchronisationSearchAndFilter";
import { UserIntegrationSynchronisationViewHeader } from "./UserIntegrationSynchronisationViewHeader";
import { UserIntegrationSynchronisationViewNav } from "./UserIntegrationSynchronisationViewNav";

interface UserIntegrationSynchronisationViewProps {
  connectorId: string;
  synchronisationId: string;
}

const route = getRouteApi(
  "/_authenticated-layout/admin/integrations/$connectorId/$synchronisationId",
);

/** What one synchronisation did with the company's people. */
export const UserIntegrationSynchronisationView = (
  ids: UserIntegrationSynchronisationViewProps,
) => {
  const { connectorId } = ids;
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationView",
  });
  const { id: companyId } = useSelectedCompany();
  const navigate = useNavigate();
  // The defaults mean that nothing is narrowed down, which matches leaving these keys out of the
  // address.
  const { page, search = "", status: keys = [] } = route.useSearch();
  const { pageIndex, onPageChange } = useTableSearch({ page });
  // The rest of the query result is gathered in "polling" for the hook below. A cached report
  // shows at once while the server is still asked for the current state.
  const { data, previousData, loading, error, refetch, ...polling } =
    useUserIntegrationSynchronisationViewQuery({
      variables: { companyId, ...ids },
      fetchPolicy: "cache-and-network",
    });
  const connector = (data ?? previousData)?.company?.featureConfig.userIntegration?.connector;
  const synchronisation = connector?.synchronisation;
  // Called before the early returns because hooks have to run in the same order on each render;
  // the status is undefined until data arrives.
  usePollingWhileRunning(synchronisation?.status, polling);
  const displayName = integrationProviderLogos(connector?.providerName ?? "")?.displayName;

  // Reached only without a connector or synchronisation, so a reload or a failed poll doesn't take
  // away a report that is still held. Not found comes last, when nothing is loading and no error
  // explains the gap.
  if (!connector || !synchronisation) {
    if (loading) return <PageLoader />;
    if (error) return <QueryError as="h1" onRetry={() => refetch()} />;
    return <SynchronisationNotFound connectorId={connectorId} providerName={displayName} />;
  }

  // From the first page on: a narrower list may be shorter.
  const narrow = (changes: { search?: string; status?: ProfileFilterKey[] }) => {
    // The changes are laid over the current values, so one control keeps what the other has set:
    // with search "ana" and status ["CREATED"], a reset leaves "ana" and drops the status.
    const next = { search, status: keys, ...changes };
    // An empty text or list becomes undefined and so leaves the address. Replacing the entry keeps
    // the back button from stepping through each search and tick.
    void navigate({
      to: ".",
      search: {
        search: next.search || undefined,
        status: next.status.length ? next.status : undefined,
      },
      replace: true,
      resetScroll: false,
    });
  };

  // This total comes from the view's query, whose variables hold no search or status. A filter
  // that matches nobody therefore leaves the search bar in place, and the table shows its own
  // empty message.
  const { status, failureCode, profileUsersPagination } = synchronisation;
  return (
    <Page
      title={displayName}
      titleHidden
      backTo={`/admin/integrations/${connectorId}`}
      introduction={
        <>
          <UserIntegrationSynchronisationViewHeader
            connectorId={connectorId}
            providerName={connector.providerName}
          />
          <UserIntegrationSynchronisationViewNav synchronisation={synchronisation} />
        </>
      }
    >
      <SynchronisationStatusAlert
        status={status}
        failureCode={failureCode}
        providerName={displayName}
      />
      {status === "COMPLETED" && !profileUsersPagination.totalCount && (
        <Text className="text-neutral-dark">{t("noChanges")}</Text>
      )}
      {status === "COMPLETED" && profileUsersPagination.totalCount > 0 && (
        <>
          <UserIntegrationSynchronisationSearchAndFilter
            search={search}
            onSearch={(text) => narrow({ search: text })}
            filter={keys}
            onFilterChange={(next) => narrow({ status: next })}
            onFilterReset={() => narrow({ status: [] })}
          />
          <UserIntegrationSynchronisationProfilesTable
            companyId={companyId}
            {...ids}
            filter={toProfileFilter({ keys, search })}
            pageIndex={pageIndex}
            onPageChange={onPageChange}
          />
        </>
      )}
    </Page>
  );
};
