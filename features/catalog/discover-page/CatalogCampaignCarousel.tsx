import type { ReactNode } from "react";
import { CampaignCarousel, pageSize, type OnCampaignClick } from "./CampaignCarousel";
import {
  useCatalogCampaignCarouselQuery,
  type CatalogCampaignCarouselQueryVariables,
} from "./DiscoverPage.generated";

interface CatalogCampaignCarouselProps {
  className?: string;
  title: string;
  variables: Pick<CatalogCampaignCarouselQueryVariables, "filter" | "sorter">;
  onCampaignClick?: OnCampaignClick;
  prepend?: ReactNode;
}

/** Campaigns of the catalogue, by any filter and order. */
export const CatalogCampaignCarousel = ({ variables, ...props }: CatalogCampaignCarouselProps) => {
  const { data, loading, error, refetch, fetchMore } = useCatalogCampaignCarouselQuery({
    variables: { ...variables, take: pageSize, skip: 0 },
    // Favourites read the first page anew: the second one stays, and so does the row's position.
    refetchWritePolicy: "merge",
  });
  const list = data?.catalog?.campaignPagination;

  return (
    <CampaignCarousel
      {...props}
      edges={list?.edges ?? []}
      totalCount={list?.totalCount ?? 0}
      loading={loading && !data}
      hasFailed={!!error}
      onRetry={() => refetch()}
      onLoadMore={(skip) => fetchMore({ variables: { skip } })}
    />
  );
};
