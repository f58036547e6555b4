import { applyPercentDiscount } from "../money/applyPercentDiscount";
import { budgetLeft, type AllowanceUsage } from "./allowanceUsage";

/** The price of one article with an allowance, while `budget` cents are left of it. */
export const allowanceUnitPrice = (
  price: number,
  usage: AllowanceUsage | null | undefined,
  budget = budgetLeft(usage),
): number => {
  switch (usage?.__typename) {
    case "DiscountPercentageSubventionUsageDetails": {
      const { percentageDiscounted, maxAmountDiscountedPerArticle } = usage.subvention;
      const discount = Math.min(
        price - applyPercentDiscount(price, percentageDiscounted),
        maxAmountDiscountedPerArticle || Number.POSITIVE_INFINITY,
        Math.max(budget, 0),
      );
      return price - discount;
    }
    case "DiscountAmountSubventionUsageDetails":
      return Math.max(price - usage.subvention.amountDiscounted, 0);
    case "FixedPriceSubventionUsageDetails":
      return usage.subvention.priceValue;
    default:
      return price;
  }
};

/**
 * The price of several articles. They share the allowance's budget one after the other, so the
 * last ones may cost more; `price` is that of one article after the product's own discount.
 */
export const allowanceTotalPrice = (
  price: number,
  quantity: number,
  usage: AllowanceUsage | null | undefined,
  budget = budgetLeft(usage),
): number => {
  let total = 0;
  let left = budget;
  for (let unit = 0; unit < quantity; unit += 1) {
    const paid = allowanceUnitPrice(price, usage, left);
    total += paid;
    left -= price - paid;
  }
  return total;
};
