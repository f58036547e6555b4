/*
 * Lists a selection's campaigns and loads further pages as the end is reached. The query gives the
 * campaigns and its network status; from these come the skeletons and the permission for
 * `useGrowingList` to load more. A failed first page replaces the list, while later failures are
 * shown below it with a retry of their own.
 */
import { NetworkStatus } from "@apollo/client";
import { useTranslation } from "react-i18next";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { CatalogCampaignCardSkeleton } from "../campaign-cards/CatalogCampaignCardSkeleton";
import { useSelectionCampaignsListQuery } from "./CampaignSelectionPage.generated";
import { SelectionCampaignCard } from "./SelectionCampaignCard";

const pageSize = 12;

interface SelectionCampaignsListProps {
  selectionId: string;
  selectionName: string;
}

export const SelectionCampaignsList = ({
  selectionId,
  selectionName,
}: SelectionCampaignsListProps) => {
  const { t } = useTranslation("catalog");
  // What is cached shows at once and is read again from the network. The status notifications are
  // what makes `fetchMore` visible in `networkStatus`.
  const { data, networkStatus, error, refetch, fetchMore } = useSelectionCampaignsListQuery({
    variables: { campaignSelectionId: selectionId, take: pageSize, skip: 0 },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // A favourite reads the first page anew: those that were scrolled to stay.
    refetchWritePolicy: "merge",
  });
  const list = data?.campaignSelection?.campaignPagination;
  const edges = list?.edges ?? [];
  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;
  // A reload behind a list that is already there shows no skeletons; only a first load or a
  // further page does.
  const isLoading = isLoadingMore || (networkStatus === NetworkStatus.loading && !list);
  const more = useGrowingList({
    canLoad: !isLoading && !error && Boolean(list?.pageInfo.hasNextPage),
    // The number of loaded campaigns is where the next page starts: with 12 there, it skips 12.
    // `take` carries over from the first query.
    loadMore: () => fetchMore({ variables: { skip: edges.length } }),
  });

  // With campaigns already loaded, an error must not take them away.
  if (error && !edges.length) return <QueryError onRetry={() => refetch()} />;
  // Compared with 0 exactly, since an undefined total means that no answer has come yet.
  if (list?.totalCount === 0)
    return <EmptyState message={t("components.SelectionCampaignsList.emptyState.message")} />;
  return (
    <>
      <InfiniteList
        aria-label={selectionName}
        items={edges.map(({ node }) => node)}
        renderItem={(campaign) => (
          <SelectionCampaignCard
            campaign={campaign}
            selection={{ id: selectionId, name: selectionName }}
          />
        )}
        loading={isLoading}
        loadingCount={pageSize}
        renderItemSkeleton={() => <CatalogCampaignCardSkeleton />}
        wrapperClassName="gap-6 lg:grid-flow-row lg:grid-cols-2 min-[96rem]:grid-cols-3"
        onEndReached={more.onEndReached}
      />
      {error && <QueryError size="small" onRetry={() => refetch()} />}
      {more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
    </>
  );
};
