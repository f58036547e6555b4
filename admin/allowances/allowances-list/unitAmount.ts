/*
 * Works out the amount per grantee for a row of the list, bringing drafts and finished allowances
 * into one shape before granteeAmount does the sum.
 */
import { granteeAmount } from "../allowance-record/granteeAmount";
import type { SubventionsListItemFragment } from "./AllowancesList.generated";

/** What one grantee gets of an allowance, in cents; undefined while nothing says it. */
export const unitAmount = (subvention: SubventionsListItemFragment): number | undefined => {
  // A fixed price has no amount per grantee to show.
  if (subvention.__typename === "SubventionFixedPrice") return undefined;
  // Drafts carry the same figures under names of their own.
  const amounts =
    subvention.__typename === "SubventionDraft"
      ? {
          amountByGrantee: subvention.draftAmountByGrantee,
          amountDiscounted: subvention.draftAmountDiscounted,
          productQuantity: subvention.draftProductQuantity,
          maxAmountDiscountedByGrantee: subvention.draftMaxAmountDiscountedByGrantee,
        }
      : subvention;
  // A result of 0 counts as not stated: 250 cents on 4 articles gives 1000, but on a missing
  // quantity gives undefined.
  return granteeAmount(subvention.type, amounts) || undefined;
};
