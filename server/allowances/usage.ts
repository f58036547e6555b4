import type { AllowanceUsage } from "../../core/pricing/allowanceUsage";
import { amountOf, quantityOf, type Granted } from "./grants";
import type { DiscountRecord } from "./records";

/** What is used of an allowance: in cents of discount, and in articles. */
export interface Used {
  amount: number;
  quantity: number;
}

/**
 * How a discount lowers prices for its holder. `reserved` is what waits in the cart: the next
 * article gets what is left after it.
 */
export const usageOf = (
  granted: Granted<DiscountRecord>,
  reserved: Used = { amount: 0, quantity: 0 },
): AllowanceUsage => {
  const { allowance, grant } = granted;
  const quantityTotal = quantityOf(granted);
  const quantityConsumed = grant.quantityConsumed + reserved.quantity;
  const quantity = {
    quantityTotal,
    quantityConsumed,
    quantityRemaining: quantityTotal && Math.max(quantityTotal - quantityConsumed, 0),
  };
  switch (allowance.__typename) {
    case "SubventionDiscountAmount":
      return {
        __typename: "DiscountAmountSubventionUsageDetails",
        subvention: allowance,
        ...quantity,
      };
    case "SubventionFixedPrice":
      return { __typename: "FixedPriceSubventionUsageDetails", subvention: allowance, ...quantity };
    case "SubventionDiscountPercentage": {
      const amountTotal = amountOf(granted);
      const amountConsumed = grant.amountConsumed + reserved.amount;
      const amount = {
        amountTotal,
        amountConsumed,
        amountRemaining: amountTotal && Math.max(amountTotal - amountConsumed, 0),
      };
      return {
        __typename: "DiscountPercentageSubventionUsageDetails",
        subvention: allowance,
        ...quantity,
        ...amount,
      };
    }
  }
};
