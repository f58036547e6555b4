import { allowanceUnitPrice } from "./allowancePrice";
import { budgetLeft, type AllowanceUsage } from "./allowanceUsage";

/** Articles that can be put into the cart at one time. */
export const maxQuantityPerAdd = 10;

/** The stock that a number tells. No number, -1 and 11 mean that there is no limit. */
export const effectiveInventoryQuantity = (inventoryQuantity: number | null | undefined): number =>
  inventoryQuantity == null || inventoryQuantity === -1 || inventoryQuantity === 11
    ? Number.POSITIVE_INFINITY
    : inventoryQuantity;

/**
 * How many articles an allowance is good for. `fixedPrice` is the price of a variant that has one,
 * before the product's own discount: that is what the budget is measured on.
 */
export const allowanceQuantityLimit = (
  usage: AllowanceUsage | null | undefined,
  fixedPrice: number | null,
): number => {
  if (!usage) return Number.POSITIVE_INFINITY;
  if (usage.__typename === "FixedPriceSubventionUsageDetails")
    return usage.quantityRemaining ?? Number.POSITIVE_INFINITY;

  const { quantityTotal, quantityConsumed } = usage;
  const byQuota = quantityTotal
    ? Math.max(quantityTotal - (quantityConsumed ?? 0), 0)
    : Number.POSITIVE_INFINITY;
  if (usage.__typename === "DiscountAmountSubventionUsageDetails" || fixedPrice === null)
    return byQuota;

  const budget = budgetLeft(usage);
  if (budget <= 0) return 0;
  const discount = fixedPrice - allowanceUnitPrice(fixedPrice, usage, budget);
  return Math.min(
    discount === 0 ? Number.POSITIVE_INFINITY : Math.ceil(budget / discount),
    byQuota,
  );
};
