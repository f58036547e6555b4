import { Link } from "@tanstack/react-router";
import { useTracking } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import { FavoriteBadge } from "../favourites/FavoriteBadge";
import type { FavoriteOrigin } from "../favourites/favouriteOrigins";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { CampaignCardCaption } from "./CampaignCardCaption";
import { CampaignPicture } from "./CampaignPicture";
import type { CampaignCardInformationFragment } from "./CampaignCards.generated";
import { DiscountBadge } from "./DiscountBadge";
import { OfferTypeBadge } from "./OfferTypeBadge";
import { sortOfferTypes } from "./sortOfferTypes";
import "./campaignCard.css";

export interface CatalogCampaignCardProps {
  campaignId: string;
  name: string;
  brand: string;
  campaignThumbnailUrl: string | null | undefined;
  brandLogoUrl: string | null | undefined;
  /** Of the campaign's offers. */
  types: readonly string[];
  /** Their names. */
  categories: readonly string[];
  /** What only the API knows; it comes after the rest of the card. */
  campaignInfo: CampaignCardInformationFragment | undefined;
  /** Of the search answer that the card belongs to. */
  queryID?: string | undefined;
  /** In that answer, counted from 1. */
  position?: number;
  pageTrackingValue: FavoriteOrigin;
  selection?: { name: string };
  onFavoriteStatusChange?: () => void;
  className?: string;
}

export const CatalogCampaignCard = ({
  campaignId,
  name,
  brand,
  campaignThumbnailUrl,
  brandLogoUrl,
  types,
  categories,
  campaignInfo,
  queryID,
  position,
  pageTrackingValue,
  selection,
  onFavoriteStatusChange,
  className,
}: CatalogCampaignCardProps) => {
  const { track } = useTracking();
  const { clickedObjectIds } = useSearchInsights();
  const [firstType, ...otherTypes] = sortOfferTypes([...types]);

  const reportClick = () => {
    track("u_catalog_catalog-campaign_click", {
      campaign_click_origine: pageTrackingValue,
      selection_name: selection?.name ?? "",
      campaign_name: name,
      campaign_id: campaignId,
    });
    clickedObjectIds({
      eventName: "Catalog Campaign Clicked",
      objectIDs: [campaignId],
      ...(position !== undefined && { positions: [position] }),
      queryID,
    });
  };

  return (
    <article className={cn("campaign-card group", className)}>
      <div className="campaign-card__picture @container">
        <CampaignPicture src={campaignThumbnailUrl} className="campaign-card__cover" />
        {campaignInfo?.discount && (
          <DiscountBadge
            discount={campaignInfo.discount}
            className="absolute top-3 right-3 max-w-[calc(100%-5rem)]"
          />
        )}
        {brandLogoUrl && (
          <CampaignPicture
            src={brandLogoUrl}
            alt={brand}
            className="absolute bottom-3 left-3 size-16 rounded-lg bg-white object-contain shadow-md"
          />
        )}
        {/* Beside the logo: on a narrow card the icon gives way, and the count moves up. */}
        {firstType && (
          <div className="absolute right-3 bottom-3 flex max-w-[calc(100%-6rem)] flex-wrap-reverse justify-end gap-1">
            <OfferTypeBadge
              type={firstType}
              className="bg-white text-neutral-darkest @max-3xs:[&>svg]:hidden"
            />
            {otherTypes.length > 0 && (
              <span className="campaign-card__more">+&nbsp;{otherTypes.length}</span>
            )}
          </div>
        )}
      </div>
      <Link
        to="/explore/$campaignId"
        params={{ campaignId }}
        search={queryID ? { queryID } : {}}
        onClick={reportClick}
        className="campaign-card__link"
      >
        <CampaignCardCaption
          categories={categories}
          fundSubventionsCount={campaignInfo?.fundSubventionsCount ?? 0}
        />
        <Text type="heading-4" as="h2" title={name} className="line-clamp-2 text-pretty">
          {name}
        </Text>
      </Link>
      {/* After the link, so that the keyboard reaches the offer first. */}
      <FavoriteBadge
        isFavorite={campaignInfo?.isFavorite ?? false}
        campaignId={campaignId}
        campaignName={name}
        queryID={queryID}
        pageTrackingValue={pageTrackingValue}
        {...(onFavoriteStatusChange && { onFavoriteStatusChange })}
        className="absolute top-3 left-3"
      />
    </article>
  );
};
