import { useId, useState, type JSX } from "react";
import { useTranslation } from "react-i18next";
import { effectiveInventoryQuantity } from "../../../core/pricing/quantityLimits";
import { Text } from "../../../ui/text/Text";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import type { OfferItemFragment } from "../campaign-page/CampaignPage.generated";
import { isOfferExpired } from "../offer-presentation/isOfferExpired";
import { OfferInfos } from "../offer-presentation/OfferInfos";
import { OfferProductAction } from "../prices/OfferProductAction";
import type { OfferProductVariantFragment } from "../prices/Prices.generated";
import { OfferCouponAction } from "./OfferCouponAction";

interface CampaignOfferItemProps {
  item: OfferItemFragment;
  /** The allowance that the offer is bought with. */
  subventionEdge?: CampaignAllowance | undefined;
  queryID: string | undefined;
  campaignId: string;
}

/** Without those that are stored without their price. */
const soldVariants = (variants: readonly OfferProductVariantFragment[]) =>
  variants.filter(
    (variant) => variant.__typename !== "ProductVariantPriceFixed" || variant.priceValue !== null,
  );

/** One offer of a campaign: what it is, then what to do with it. */
export const CampaignOfferItem = ({
  item,
  subventionEdge,
  queryID,
  campaignId,
}: CampaignOfferItemProps) => {
  const { t } = useTranslation();
  const titleId = useId();
  const [variantId, setVariantId] = useState<string>();
  const page = { campaignId, queryID, offerExpired: isOfferExpired(item) };
  const variants =
    "product" in item ? soldVariants(item.product.productVariantPagination.nodes) : [];
  const variant = variants.find(({ id }) => id === variantId) ?? variants[0];

  // The declared result makes the compiler ask when the API gets another kind of offer.
  const action = (): JSX.Element | null => {
    switch (item.__typename) {
      case "OfferGiftCard":
      case "OfferTicket":
        return variant ? (
          <OfferProductAction
            offer={item}
            variant={variant}
            variants={variants}
            onVariantChange={setVariantId}
            subventionEdge={subventionEdge}
            {...page}
          />
        ) : (
          <Text className="text-neutral-dark">
            {t("campaignDetails.offers.offer.product.unavailable")}
          </Text>
        );
      case "OfferCouponClaimable":
      case "OfferCouponPublic":
      case "OfferUrl":
        return <OfferCouponAction offer={item} {...page} />;
      case "OfferBase":
        return null;
    }
  };

  return (
    <article aria-labelledby={titleId} className="flex flex-col gap-4">
      <OfferInfos
        titleId={titleId}
        offer={item}
        campaignId={campaignId}
        offerExpired={page.offerExpired}
        subventionEdge={subventionEdge}
        variantOutOfStock={
          variant !== undefined && effectiveInventoryQuantity(variant.inventoryQuantity) === 0
        }
      >
        {action()}
      </OfferInfos>
    </article>
  );
};
