/*
 * Draws a campaign card whose picture carries the best offer's advantage and kind, with the
 * campaign's categories and names below. The link covers the texts, and the favourite badge is its
 * sibling, not its child, so that pressing the badge does not open the campaign. The skeleton
 * shares the picture heights and the card classes, so a row keeps its size while it loads.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { offerTypeLabel } from "../campaign-page/offerTypeLabel";
import { CampaignPicture } from "../campaign-cards/CampaignPicture";
import "../campaign-cards/campaignCard.css";
import { FavoriteBadge } from "../favourites/FavoriteBadge";
import { FavoriteOrigin } from "../favourites/favouriteOrigins";
import { DiscountBadge } from "./DiscountBadge";
import type { CatalogCampaignCardFragment } from "./DiscoverPage.generated";
import { parentCategoriesLabel } from "./parentCategoriesLabel";
import { VoucherBadge } from "./VoucherBadge";

/**
 * The keys are also the allowed values of `variant`, so a new size needs only an entry here to
 * work for both the card and its skeleton.
 */
const pictureHeights = { small: "h-36 lg:h-40", medium: "h-[200px]" };

interface DiscoverCampaignCardProps {
  fragment: CatalogCampaignCardFragment;
  variant?: keyof typeof pictureHeights;
  onClick?: () => void;
  /**
   * Handed to the badge only when given: the spread leaves the property out altogether instead of
   * passing undefined.
   */
  onFavoriteStatusChange?: () => void;
  className?: string;
}

/** A campaign with the best of its offers. */
export const DiscoverCampaignCard = ({
  fragment: { node: campaign, bestOffer, parentCategories },
  variant = "medium",
  onClick,
  onFavoriteStatusChange,
  className,
}: DiscoverCampaignCardProps) => {
  const { t } = useTranslation();
  // A campaign may come without a best offer; `kind` is then empty and the strip on the picture is
  // left out, while the line for the offer's name keeps its height.
  const kind = bestOffer && offerTypeLabel(bestOffer.__typename, t);
  // Only some kinds of offer have a `product`, hence the `in` check. A discount wins over a
  // voucher: an offer with both shows the discount badge alone, and the voucher gets its turn when
  // there is no discount.
  const discount = bestOffer && "product" in bestOffer ? bestOffer.product.discount : undefined;
  // Used by both badges, as they take the same corner. The 4.5rem held back from the width leave
  // room for the favourite badge in the opposite corner, and a longer text is cut short.
  const badgePlace = "absolute top-3 right-3 max-w-[calc(100%-4.5rem)]";

  return (
    <article className={cn("campaign-card campaign-card--in-row", className)}>
      <div className={cn("campaign-card__picture", pictureHeights[variant])}>
        <CampaignPicture
          src={campaign.thumbnailURL}
          alt={`campaign ${campaign.name}`}
          className="campaign-card__cover"
        />
        {discount ? (
          <DiscountBadge discount={discount} className={badgePlace} />
        ) : (
          bestOffer?.voucher && <VoucherBadge voucher={bestOffer.voucher} className={badgePlace} />
        )}
        {kind && (
          <WordsOnPicture className="flex items-center gap-1.5 px-3 pb-2.5 text-caption font-semibold">
            <KitIcon name={kind.icon} className="shrink-0" />
            <span className="truncate">{kind.text}</span>
          </WordsOnPicture>
        )}
      </div>
      <Link
        to="/explore/$campaignId"
        params={{ campaignId: campaign.id }}
        onClick={onClick}
        className="campaign-card__link"
      >
        <Text
          type="note"
          as="span"
          semibold
          className="min-h-5 truncate tracking-wide text-neutral-medium"
        >
          {parentCategoriesLabel(parentCategories)}
        </Text>
        <Text type="body" as="h3" bold className="truncate">
          {campaign.name}
        </Text>
        <Text type="caption" as="span" className="min-h-5 truncate text-neutral-medium">
          {bestOffer?.name}
        </Text>
      </Link>
      <FavoriteBadge
        isFavorite={campaign.isFavorite}
        campaignId={campaign.id}
        campaignName={campaign.name}
        pageTrackingValue={FavoriteOrigin.discoverPage}
        {...(onFavoriteStatusChange && { onFavoriteStatusChange })}
        className="absolute top-3 left-3"
      />
    </article>
  );
};

/**
 * `variant` has the same default as on the card; a caller that sets another one must pass it to
 * both, as `CampaignCarousel` does with "small".
 */
const CardSkeleton = ({
  variant = "medium",
  className,
}: Pick<DiscoverCampaignCardProps, "variant" | "className">) => (
  <div className={cn("campaign-card campaign-card--in-row", className)}>
    <Skeleton className={cn("rounded-xl", pictureHeights[variant])} />
    <div className="flex flex-col gap-0.5 px-1 pt-3 pb-1">
      <Skeleton.Typography type="note" rows={[40]} />
      <Skeleton.Typography type="body" rows={[75]} />
      <Skeleton.Typography type="caption" rows={[60]} />
    </div>
  </div>
);
DiscoverCampaignCard.Skeleton = CardSkeleton;
