import type { SubventionsListItemFragment } from "./AllowancesList.generated";

const product = (a: number | null, b: number | null) => (a && b ? a * b : undefined);

/** What one grantee gets of an allowance, in cents; undefined while nothing says it. */
export const unitAmount = (subvention: SubventionsListItemFragment): number | undefined => {
  switch (subvention.__typename) {
    case "SubventionFund":
      return subvention.amountByGrantee ?? undefined;
    case "SubventionDiscountAmount":
      return product(subvention.amountDiscounted, subvention.productQuantity);
    case "SubventionDiscountPercentage":
      return subvention.maxAmountDiscountedByGrantee ?? undefined;
    case "SubventionDraft":
      switch (subvention.type) {
        case "DISCOUNT_AMOUNT":
          return product(subvention.draftAmountDiscounted, subvention.draftProductQuantity);
        case "DISCOUNT_PERCENTAGE":
          return subvention.draftMaxAmountDiscountedByGrantee ?? undefined;
        case "FUND":
          return subvention.draftAmountByGrantee ?? undefined;
        default:
          return undefined;
      }
    default:
      return undefined;
  }
};
