import { presentNodes } from "../../../core/graphql/presentItems";
import { CatalogCampaignCard, type CatalogCampaignCardProps } from "./CatalogCampaignCard";
import type { CampaignWithCardInformationFragment } from "./CampaignCards.generated";

interface LoadedCampaignCardProps extends Pick<
  CatalogCampaignCardProps,
  "pageTrackingValue" | "selection" | "onFavoriteStatusChange" | "className"
> {
  campaign: CampaignWithCardInformationFragment;
}

/** The card of a campaign that comes from the API instead of the search index. */
export const LoadedCampaignCard = ({ campaign, ...props }: LoadedCampaignCardProps) => (
  <CatalogCampaignCard
    campaignId={campaign.id}
    name={campaign.name}
    brand={campaign.brand.name}
    campaignThumbnailUrl={campaign.thumbnailURL}
    brandLogoUrl={campaign.brand.logoURL}
    types={campaign.offersPagination?.types?.flatMap(({ value }) => value ?? []) ?? []}
    categories={presentNodes(campaign.categoriesPagination).map(({ name }) => name)}
    campaignInfo={campaign.cardInfos ?? undefined}
    {...props}
  />
);
