type Count = number | null;

/**
 * An allowance that lowers prices, with what its holder has used of it. The campaign page reads
 * these records, and the server prices carts with the same ones.
 */
export type AllowanceUsage =
  | {
      __typename: "DiscountPercentageSubventionUsageDetails";
      subvention: { percentageDiscounted: number; maxAmountDiscountedPerArticle: Count };
      amountTotal: Count;
      amountConsumed: Count;
      quantityTotal: Count;
      quantityConsumed: Count;
    }
  | {
      __typename: "DiscountAmountSubventionUsageDetails";
      subvention: { amountDiscounted: number };
      quantityTotal: Count;
      quantityConsumed: Count;
    }
  | {
      __typename: "FixedPriceSubventionUsageDetails";
      subvention: { priceValue: number };
      quantityRemaining: Count;
    };

/** What is left to lower prices with, in cents; only percentages have a budget for each person. */
export const budgetLeft = (usage: AllowanceUsage | null | undefined): number =>
  usage?.__typename === "DiscountPercentageSubventionUsageDetails" && usage.amountTotal !== null
    ? usage.amountTotal - (usage.amountConsumed ?? 0)
    : Number.POSITIVE_INFINITY;
