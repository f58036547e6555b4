/*
 * Shows what a product costs once its own discount and an allowance are taken off, with a tag for
 * each and the initial price struck out. shownPrice does the sums, while the first variant
 * supplies the tag's currency and decides between a fixed and a "from" price. With no variant
 * nothing shows; with no price, or with several variants that aren't dynamic, only the product's
 * own tag is left.
 */
import { isDiscountPercentage } from "../../../core/pricing/typeguards";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import { DiscountTag } from "./DiscountTag";
import type { OfferDiscountFragment } from "./OfferPresentation.generated";
import { shownPrice } from "./shownPrice";
import { StruckPrice } from "./StruckPrice";

interface OfferDiscountProps {
  product: OfferDiscountFragment;
  /**
   * Its presence alone colours the final price, even if the allowance takes nothing off.
   */
  subventionEdge?: CampaignAllowance | undefined;
}

const ProductTag = ({
  discount,
  currency,
}: {
  discount: OfferDiscountFragment["discount"];
  currency: string | undefined;
}) => {
  // A percentOff of 0 or null fails this test and, for a percentage discount, ends in null below,
  // so no tag is drawn.
  if (isDiscountPercentage(discount) && discount.percentOff)
    return <DiscountTag type="percent" valueOff={discount.percentOff} />;
  if (discount?.__typename !== "DiscountFlat") return null;
  // A flat discount prefers its computed percentage, and null alone falls back to the amount. With
  // amountOff 5 and percentOffComputed 20, the tag shows 20% off.
  return discount.percentOffComputed === null ? (
    <DiscountTag type="amount" valueOff={discount.amountOff} currency={currency} />
  ) : (
    <DiscountTag type="percent" valueOff={discount.percentOffComputed} />
  );
};

/** The price of a gift card or ticket, all discounts taken off, and where it comes from. */
export const OfferDiscount = ({ product, subventionEdge }: OfferDiscountProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { nodes, totalCount } = product.productVariantPagination;
  const variant = nodes[0];
  if (!variant) return null;
  const productTag = <ProductTag discount={product.discount} currency={variant.priceCurrency} />;
  // Its allowanceOff also feeds the amount tag below, so amount and fixed-price allowances show
  // what was really taken off. A percentage allowance shows its own rate instead.
  const price = shownPrice(product, subventionEdge);
  // A dynamic variant keeps its price even when totalCount is 3, because that price is introduced
  // as a starting one. It shows no discount tags, only the struck price if there is one.
  const isDated = variant.__typename === "ProductVariantPriceDynamic";
  // Where the buyer chooses the value, the choice itself shows the prices.
  if (!price || (!isDated && totalCount > 1)) return productTag;

  // Equal prices make this false, which React renders as nothing. An initial 50 and a final 40
  // strike out the 50.
  const struck = price.initial !== price.final && (
    <StruckPrice price={formatMoney(price.initial, price.currency)} />
  );
  return (
    <div className="flex flex-col items-end gap-0.5">
      <div className="flex flex-wrap items-center justify-end gap-1.5">
        {isDated ? (
          <Text as="span" type="caption" className="text-neutral-dark">
            {t("campaignDetails.offers.offer.product.dynamicVariant.from")}
          </Text>
        ) : (
          <>
            {productTag}
            {subventionEdge?.__typename === "DiscountPercentageSubventionUsageDetails" &&
              subventionEdge.subvention.percentageDiscounted !== 0 && (
                <DiscountTag
                  type="discountPercent"
                  valueOff={subventionEdge.subvention.percentageDiscounted}
                />
              )}
            {(subventionEdge?.__typename === "DiscountAmountSubventionUsageDetails" ||
              subventionEdge?.__typename === "FixedPriceSubventionUsageDetails") &&
              // A fixed price above the article's own takes nothing off.
              price.allowanceOff > 0 && (
                <DiscountTag
                  type="discountAmount"
                  valueOff={price.allowanceOff}
                  currency={price.currency}
                />
              )}
          </>
        )}
        {struck}
      </div>
      <Text
        as="strong"
        type="heading-2"
        className={cn("tabular-nums", subventionEdge && "text-primary-dark")}
      >
        {formatMoney(price.final, price.currency)}
      </Text>
    </div>
  );
};
