/*
 * Writes out a percentage allowance as a translated sentence, picking one of four texts by the
 * limits that the allowance carries.
 */
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Translation } from "../../../ui/text/Translation";
import type { DiscountSubvention } from "./lineAllowance";

interface CartLineItemPercentageDiscountProps {
  allowance: Extract<DiscountSubvention, { __typename: "SubventionDiscountPercentage" }>;
  remainingQuantity: number;
}

export const CartLineItemPercentageDiscount = ({
  allowance: { percentageDiscounted, maxAmountDiscountedPerArticle, viewerQuantityTotal },
  remainingQuantity,
}: CartLineItemPercentageDiscountProps) => {
  const formatMoney = useFormatMoney();
  if (!percentageDiscounted) return null;
  // A limit of null or 0 counts as absent, because filter(Boolean) drops both.
  const limits = [
    viewerQuantityTotal && "Quantity",
    maxAmountDiscountedPerArticle && "Amount",
  ].filter(Boolean);
  // Both limits give Full, one gives QuantityOnly or AmountOnly, none gives plain Only. A quota of
  // 4 without a cap thus ends the key in PercentageQuantityOnly.
  const kind = limits.length === 2 ? "Full" : limits.length === 1 ? `${limits[0]}Only` : "Only";
  return (
    <Translation
      i18nKey={`campaignDetails.offers.offer.discountDetailsPercentage${kind}`}
      count={remainingQuantity}
      values={{
        discount: percentageDiscounted,
        quantity: remainingQuantity,
        amount: formatMoney(maxAmountDiscountedPerArticle ?? 0),
      }}
      components={{ funded: <strong /> }}
    />
  );
};
