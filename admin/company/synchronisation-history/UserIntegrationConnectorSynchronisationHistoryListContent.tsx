/*
 * Shows one page of a connector's past synchronisations, with controls for page size and page
 * number. Both live in the address: the route's search gives the page index and size, these become
 * the query's skip and take, and the controls change them by navigating. The list is asked for
 * again when the running synchronisation ends, so the parent has to keep isRunning up to date.
 */
import { getRouteApi } from "@tanstack/react-router";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { PageSizer } from "../../../ui/tables/PageSizer";
import { Pagination } from "../../../ui/tables/Pagination";
import { useTableSearch } from "../../../ui/tables/useTableSearch";
import { Text } from "../../../ui/text/Text";
import { pageAfterResize } from "./pageAfterResize";
import { useUserIntegrationConnectorSynchronisationHistoryListContentQuery } from "./SynchronisationHistory.generated";
import { UserIntegrationConnectorSynchronisationHistoryListCard } from "./UserIntegrationConnectorSynchronisationHistoryListCard";

export interface SynchronisationHistoryProps {
  connector: { id: string; providerName: UserIntegrationConnectorProvider };
  /** Its latest synchronisation has not ended. */
  isRunning: boolean;
}

const route = getRouteApi("/_authenticated-layout/admin/integrations/$connectorId/");
/**
 * Sizes that are written to the address. Any other size is left out of it and reads back as the
 * default of 10.
 */
const largerPages = [25, 50] as const;

/** A page of past synchronisations, read anew when the running one has ended. */
export const UserIntegrationConnectorSynchronisationHistoryListContent = ({
  connector,
  isRunning,
}: SynchronisationHistoryProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorSynchronisationHistoryListContent",
  });
  const company = useSelectedCompany();
  const navigate = useNavigate();
  const search = route.useSearch();
  const { pageIndex, onPageChange } = useTableSearch(search);
  const pageSize = search.size ?? 10;
  // With pageIndex 2 and a size of 25 this skips 50 rows and takes 25. The network is asked on
  // each mount, since a cached list could lack the newest synchronisation.
  const { data, previousData, loading, error, refetch, client } =
    useUserIntegrationConnectorSynchronisationHistoryListContentQuery({
      variables: {
        companyId: company.id,
        connectorId: connector.id,
        take: pageSize,
        skip: pageIndex * pageSize,
        filter: {},
      },
      fetchPolicy: "network-only",
    });
  // The refetch sits in the cleanup, so it runs when isRunning turns from true to false, not when
  // a run starts. It also runs if the component unmounts during a run.
  useEffect(
    () =>
      isRunning
        ? () => refetchShown(client, ["UserIntegrationConnectorSynchronisationHistoryListContent"])
        : undefined,
    [client, isRunning],
  );

  // The previous result stands in while another page loads, so the rows stay in place instead of
  // giving way to the loader.
  const history = (data ?? previousData)?.company?.featureConfig.userIntegration?.connector
    ?.synchronisationsPagination;
  if (!history && loading) return <Loader className="mx-auto my-10" />;
  // Checked before the rows, so a failed request replaces even a list that was already showing.
  if (error) return <QueryError size="small" onRetry={() => refetch()} />;
  // Covers both a total of zero and a connector that came back null.
  if (!history?.totalCount)
    return <Text className="text-neutral-dark">{t("errors.noAvailableSynchronisations")}</Text>;

  const { totalCount, edges } = history;
  const resize = (size: number) => {
    // With 45 entries, going from page index 4 at size 10 to size 25 gives index 1, the last there
    // is, and the address then says page 2. Index 0 is left out of the address.
    const page = pageAfterResize(pageIndex, totalCount, size);
    void navigate({
      to: ".",
      search: {
        size: largerPages.find((larger) => larger === size),
        page: page ? page + 1 : undefined,
      },
      resetScroll: false,
    });
  };
  return (
    <>
      <ul className="divide-y divide-neutral-lighter border-y border-neutral-lighter">
        {edges.map(({ node }) => (
          <li key={node.id}>
            <UserIntegrationConnectorSynchronisationHistoryListCard
              connector={connector}
              synchronisation={node}
            />
          </li>
        ))}
      </ul>
      <div className="flex flex-wrap items-center justify-between gap-4">
        <PageSizer value={pageSize} onChange={resize} />
        <Pagination
          totalCount={totalCount}
          pageSize={pageSize}
          currentPage={pageIndex}
          onPageChange={(page) => onPageChange(page)}
        />
      </div>
    </>
  );
};
