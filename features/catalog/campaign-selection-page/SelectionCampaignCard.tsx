import { CatalogCampaignCard } from "../catalogue-search-query/CatalogCampaignCard";
import type { CampaignWithCardInformationFragment } from "../catalogue-search-query/CatalogueSearchQuery.generated";
import { FavoriteOrigin } from "../favourites/favouriteOrigins";

interface SelectionCampaignCardProps {
  campaign: CampaignWithCardInformationFragment;
  selection: { id: string; name: string };
}

export const SelectionCampaignCard = ({ campaign, selection }: SelectionCampaignCardProps) => {
  const { id, name, brand, thumbnailURL, offersPagination, categoriesPagination, cardInfos } =
    campaign;
  return (
    <CatalogCampaignCard
      campaignId={id}
      name={name}
      brand={brand.name}
      campaignThumbnailUrl={thumbnailURL}
      brandLogoUrl={brand.logoURL}
      types={offersPagination.types.flatMap(({ value }) => value ?? [])}
      categories={categoriesPagination.edges.map(({ node }) => node.name)}
      campaignInfo={cardInfos ?? undefined}
      pageTrackingValue={FavoriteOrigin.selectionDiscoverPage}
      selection={selection}
      // Its columns are wide: names keep to one line, and Back finds its place by this height.
      className="[contain-intrinsic-size:auto_265px]"
    />
  );
};
