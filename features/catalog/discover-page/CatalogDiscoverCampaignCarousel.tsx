import { NetworkStatus } from "@apollo/client";
import { CampaignCarousel, pageSize, type OnCampaignClick } from "./CampaignCarousel";
import { useCatalogDiscoverCampaignCarouselQuery } from "./DiscoverPage.generated";

interface CatalogDiscoverCampaignCarouselProps {
  className?: string;
  title: string;
  onCampaignClick?: OnCampaignClick;
}

/** The campaigns that are put forward for the viewer's company. */
export const CatalogDiscoverCampaignCarousel = (props: CatalogDiscoverCampaignCarouselProps) => {
  const { data, networkStatus, error, refetch, fetchMore } =
    useCatalogDiscoverCampaignCarouselQuery({
      variables: { take: pageSize, skip: 0 },
      notifyOnNetworkStatusChange: true,
      // Favourites read the first page anew: the second one stays, and so does the row's position.
      refetchWritePolicy: "merge",
    });
  const list = data?.viewer?.company?.discoverCatalogCampaignPagination;
  const isLoading =
    networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.fetchMore;

  return (
    <CampaignCarousel
      {...props}
      edges={list?.edges ?? []}
      totalCount={list?.totalCount ?? 0}
      loading={isLoading}
      hasFailed={!!error}
      onRetry={() => refetch()}
      onLoadMore={(skip) => fetchMore({ variables: { skip } })}
    />
  );
};
