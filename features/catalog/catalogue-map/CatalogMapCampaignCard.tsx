import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import { useCampaignCardInformation } from "../campaign-cards/campaignCardInformation";
import { CampaignPicture } from "../campaign-cards/CampaignPicture";
import { FundSubventionsCount } from "../campaign-cards/FundSubventionsCount";
import { OfferTypeBadge } from "../campaign-cards/OfferTypeBadge";
import { FavoriteBadge } from "../favourites/FavoriteBadge";
import { FavoriteOrigin } from "../favourites/favouriteOrigins";
import type { MapCampaign } from "./mapPoints";
import { MissingCardInformation } from "./MissingCardInformation";

interface CatalogMapCampaignCardProps {
  campaign: MapCampaign;
  className?: string;
}

export const CatalogMapCampaignCard = ({ campaign, className }: CatalogMapCampaignCardProps) => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  const { objectID, name, campaignThumbnailUrl, brandLogoUrl, types, categories } = campaign;
  const information = useCampaignCardInformation(objectID);
  if (!information) return <MissingCardInformation campaignId={objectID} />;
  const { fundSubventionsCount, isFavorite } = information;
  const [firstType] = types;

  return (
    <article className={cn("flex flex-col gap-3", className)}>
      <div className="relative h-24 overflow-hidden rounded-lg md:h-28">
        <CampaignPicture src={campaignThumbnailUrl} className="size-full" />
        {brandLogoUrl && (
          <CampaignPicture
            src={brandLogoUrl}
            className="absolute top-2 left-2 size-16 rounded-lg bg-white object-contain shadow-md md:size-20"
          />
        )}
        {firstType && (
          <OfferTypeBadge
            type={firstType}
            color="black"
            variant="plain"
            className="absolute right-2 bottom-2"
          />
        )}
        <FavoriteBadge
          isFavorite={isFavorite}
          campaignId={objectID}
          campaignName={name}
          pageTrackingValue={FavoriteOrigin.catalogPage}
          className="absolute top-2 right-2"
        />
      </div>
      <div className="flex flex-col gap-1 px-1">
        <div className="flex items-center gap-2 text-neutral-medium">
          <Text type="caption" as="span" className="truncate">
            {categories.join(", ")}
          </Text>
          <FundSubventionsCount count={fundSubventionsCount} className="shrink-0" />
        </div>
        <Text type="heading-4" as="h3" className="line-clamp-2">
          {name}
        </Text>
      </div>
      <ButtonLink
        fluid
        to="/explore/$campaignId"
        params={{ campaignId: objectID }}
        iconRight="ArrowRightOutline"
        onClick={() =>
          track("u_catalog_map_click_view_offer", { campaign_id: objectID, campaign_name: name })
        }
      >
        {t("components.CatalogMapCampaignCard.view_offers")}
      </ButtonLink>
    </article>
  );
};
