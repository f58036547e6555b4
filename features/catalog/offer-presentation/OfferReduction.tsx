/*
 * Draws the head of an offer: its name, a notice when the variant is out of stock, a tag for the
 * kind of offer, and what the offer takes off. Gift cards and tickets carry a product and go to
 * OfferDiscount; the other types show their voucher, if they have one.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import { offerTypeLabel } from "../campaign-page/offerTypeLabel";
import { OfferDiscount } from "./OfferDiscount";
import type { OfferReductionFragment } from "./OfferPresentation.generated";
import { OfferVoucher } from "./OfferVoucher";

interface OfferReductionProps {
  offer: OfferReductionFragment;
  /**
   * Becomes the heading's DOM id, so that another element can refer to the name. It has to be
   * unique on the page.
   */
  titleId: string;
  /**
   * Greys the name and adds the notice, but the tag and the price or voucher stay.
   */
  variantOutOfStock: boolean;
  /**
   * Matters for gift cards and tickets only; a voucher is drawn without it.
   */
  subventionEdge?: CampaignAllowance | undefined;
}

export const OfferReduction = ({
  offer,
  titleId,
  variantOutOfStock,
  subventionEdge,
}: OfferReductionProps) => {
  const { t } = useTranslation();
  const { icon, text } = offerTypeLabel(offer.__typename, t);
  // Shared start of two translation keys. The offer's displayNoMoreItemsAvailableMessage picks the
  // ending: noRemainingArticles when true, outOfStock otherwise.
  const quantity = "campaignDetails.offers.offer.product.quantity";

  return (
    <header className="flex flex-col gap-2">
      <Text
        id={titleId}
        type="heading-3"
        as="h3"
        className={cn("wrap-anywhere", variantOutOfStock && "text-neutral-medium")}
      >
        {offer.name}
      </Text>
      {variantOutOfStock && (
        <Text type="caption" semibold className="text-error">
          {t(
            offer.displayNoMoreItemsAvailableMessage
              ? `${quantity}.noRemainingArticles`
              : `${quantity}.outOfStock`,
          )}
        </Text>
      )}
      <div className="flex items-end justify-between gap-3">
        <Tag color="black" iconLeft={icon} className="shrink-0">
          {text}
        </Tag>
        {offer.__typename === "OfferGiftCard" || offer.__typename === "OfferTicket" ? (
          <OfferDiscount product={offer.product} subventionEdge={subventionEdge} />
        ) : (
          offer.voucher && <OfferVoucher voucher={offer.voucher} />
        )}
      </div>
    </header>
  );
};
