import type { SubventionType } from "../../../core/graphql/types.generated";

type Amount = number | null | undefined;

/** In cents, and articles. */
export interface GranteeAmounts {
  amountByGrantee?: Amount;
  amountDiscounted?: Amount;
  productQuantity?: Amount;
  maxAmountDiscountedByGrantee?: Amount;
}

/** What one share of an allowance costs at most, in cents; 0 where only a budget over all limits it. */
export const granteeAmount = (
  type: SubventionType | null | undefined,
  amounts: GranteeAmounts,
): number => {
  switch (type) {
    case "FUND":
      return amounts.amountByGrantee ?? 0;
    case "DISCOUNT_AMOUNT":
      return (amounts.amountDiscounted ?? 0) * (amounts.productQuantity ?? 0);
    case "DISCOUNT_PERCENTAGE":
      return amounts.maxAmountDiscountedByGrantee ?? 0;
    default:
      return 0;
  }
};
