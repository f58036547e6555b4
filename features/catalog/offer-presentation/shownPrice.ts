import { allowanceUnitPrice } from "../../../core/pricing/allowancePrice";
import type { AllowanceUsage } from "../../../core/pricing/allowanceUsage";
import { applyProductDiscount } from "../../../core/pricing/productDiscount";
import type { OfferDiscountFragment } from "./OfferPresentation.generated";

/** What one article of a product costs, with the discounts that lead there; null without a price. */
export const shownPrice = (
  { productVariantPagination, discount }: OfferDiscountFragment,
  allowance: AllowanceUsage | undefined,
) => {
  const variant = productVariantPagination.nodes[0];
  if (!variant || !("priceValue" in variant) || variant.priceValue === null) return null;
  const discounted = applyProductDiscount(variant.priceValue, discount);
  const final = allowanceUnitPrice(discounted, allowance);
  return {
    initial: variant.priceValue,
    final,
    currency: variant.priceCurrency,
    /** What the allowance takes off, where it isn't a percentage. */
    allowanceOff:
      allowance?.__typename === "DiscountAmountSubventionUsageDetails"
        ? allowance.subvention.amountDiscounted
        : discounted - final,
  };
};
