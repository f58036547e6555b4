import { allowanceTotalPrice, allowanceUnitPrice } from "../../../core/pricing/allowancePrice";
import type { AllowanceUsage } from "../../../core/pricing/allowanceUsage";
import { applyProductDiscount, type ProductDiscount } from "../../../core/pricing/productDiscount";
import {
  allowanceQuantityLimit,
  effectiveInventoryQuantity,
  maxQuantityPerAdd,
} from "../../../core/pricing/quantityLimits";
import type { OfferProductVariantFragment, VariantDynamicPriceQuery } from "./Prices.generated";

type DatedPrice = VariantDynamicPriceQuery["productVariantGetDynamicPrice"];

export interface Choice {
  variant: OfferProductVariantFragment;
  discount: ProductDiscount | null;
  allowance?: AllowanceUsage | undefined;
  /** In cents, for a variant whose price the buyer chooses. */
  customAmount?: number | null;
  /** Of the chosen day, for a variant whose price depends on it. */
  datedPrice?: DatedPrice | undefined;
  /** As many as the buyer wants; they may get fewer. */
  quantity: number;
}

export interface Purchase {
  quantity: number;
  /** The most that can be added at once. */
  maximum: number;
  /** The stock is what keeps the buyer from taking more. */
  isLimitedByStock: boolean;
  /** No article more can be had with the allowance. */
  isAllowanceUsedUp: boolean;
  /** Of one article before any discount, and with all of them; null while it isn't known. */
  basePrice: number | null;
  unitPrice: number | null;
  total: number | null;
}

/** The price before and after the product's own discount. */
const pricesOf = ({ variant, discount, customAmount, datedPrice }: Choice) => {
  if (variant.__typename === "ProductVariantPriceDynamic")
    return datedPrice
      ? {
          base: datedPrice.amount,
          price: Math.max(datedPrice.amount - (datedPrice.discountAmount ?? 0), 0),
        }
      : undefined;
  if (variant.__typename === "ProductVariantPriceRange") {
    const isInRange =
      customAmount && customAmount >= variant.priceMin && customAmount <= variant.priceMax;
    return isInRange
      ? { base: customAmount, price: applyProductDiscount(customAmount, discount) }
      : undefined;
  }
  const { priceValue } = variant;
  return priceValue === null
    ? undefined
    : { base: priceValue, price: applyProductDiscount(priceValue, discount) };
};

const stockOf = ({ variant, datedPrice }: Choice) => {
  const stock = effectiveInventoryQuantity(variant.inventoryQuantity);
  return datedPrice && variant.__typename === "ProductVariantPriceDynamic"
    ? Math.min(stock, effectiveInventoryQuantity(datedPrice.inventoryQuantity))
    : stock;
};

/** What a buyer gets for their choice, and pays for it, as the cart will price it. */
export const purchaseOf = (choice: Choice): Purchase => {
  const { variant, allowance } = choice;
  const fixedPrice = variant.__typename === "ProductVariantPriceFixed" ? variant.priceValue : null;
  const stock = stockOf(choice);
  const allowanceLimit = allowanceQuantityLimit(allowance, fixedPrice);
  const maximum = Math.min(stock, allowanceLimit, maxQuantityPerAdd);
  const quantity = stock <= 0 ? 0 : Math.min(choice.quantity, Math.max(maximum, 1));
  const prices = pricesOf(choice);
  return {
    quantity,
    maximum,
    isAllowanceUsedUp: allowanceLimit <= 0,
    isLimitedByStock: maximum > 0 && maximum === stock && quantity >= maximum,
    basePrice: prices?.base ?? null,
    unitPrice: prices ? allowanceUnitPrice(prices.price, allowance) : null,
    total: prices ? allowanceTotalPrice(prices.price, quantity, allowance) : null,
  };
};
