import { useCampaignCardInformation } from "../campaign-cards/campaignCardInformation";
import { CatalogCampaignCard } from "../campaign-cards/CatalogCampaignCard";
import type { CampaignHit } from "../catalogue-search-query/catalogResults";
import { FavoriteOrigin } from "../favourites/favouriteOrigins";

interface CatalogResultCardProps {
  hit: CampaignHit;
  /** Among the results, counted from 1. */
  position: number;
  queryID: string | undefined;
  onFavoriteStatusChange: (campaignId: string) => void;
}

/** A card that fills in by itself what the index doesn't know. */
export const CatalogResultCard = ({
  hit: { objectID, name, brand, campaignThumbnailUrl, brandLogoUrl, types, categories },
  position,
  queryID,
  onFavoriteStatusChange,
}: CatalogResultCardProps) => (
  <CatalogCampaignCard
    campaignId={objectID}
    name={name}
    brand={brand}
    campaignThumbnailUrl={campaignThumbnailUrl}
    brandLogoUrl={brandLogoUrl}
    types={types}
    categories={categories}
    campaignInfo={useCampaignCardInformation(objectID)}
    queryID={queryID}
    position={position}
    pageTrackingValue={FavoriteOrigin.catalogPage}
    onFavoriteStatusChange={() => onFavoriteStatusChange(objectID)}
  />
);
