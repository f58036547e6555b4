/*
 * Turns the figures of the calculator into two text keys with counts, one for what remains and one
 * for the total. The allowance's type decides which figures are read, and the caller does the
 * translating.
 */
import type {
  SubventionConsumptionCalculator,
  UserSubvention,
} from "./SubventionConsumptionCalculator";

type Consumption = ReturnType<typeof SubventionConsumptionCalculator>;

/** What is left of an allowance and of how much, as names of texts with their counts. */
export const usageTexts = (type: UserSubvention["type"], usage: Consumption) => {
  // Shared by the default case and by percentage discounts that have no remaining amount to show.
  const items = { key: "discountAmountRemainingQuantity", count: usage.discountRemainingQuantity };
  switch (type) {
    case "FUND":
      return {
        remaining: { key: "fundRemainingAmount", count: usage.fundRemainingAmount },
        total: { key: "fundTotalAmount", count: usage.fundTotalAmount },
      };
    case "DISCOUNT_PERCENTAGE": {
      // Zero is falsy, so a used-up amount takes the fallback too: 5000 consumed of 5000 gives the
      // quantity text with its own count, while 1000 consumed gives the amount text with 4000.
      const count = usage.discountPercentageAmountRemaining;
      return {
        remaining: count ? { key: "discountPercentageRemainingAmount", count } : items,
        total: {
          key: "discountPercentageTotalAmount",
          count: usage.discountPercentageTotalAmount,
        },
      };
    }
    case "FIXED_PRICE":
      return {
        remaining: { key: "fixedPriceRemainingAmount", count: usage.fixedPriceQuantityRemaining },
        total: { key: "fixedPriceTotalAmount", count: usage.fixedPriceTotalQuantity ?? 0 },
      };
    default:
      return {
        remaining: items,
        total: { key: "discountAmountTotalQuantity", count: usage.discountTotalQuantity },
      };
  }
};
