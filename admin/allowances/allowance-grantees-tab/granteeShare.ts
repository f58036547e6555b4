import type { SubventionDetailSubventionFragment } from "../allowance-detail-frame/AllowanceDetailFrame.generated";

/** How many articles a household may still buy, of how many; undefined where they aren't counted. */
export const articlesLeft = (
  subvention: SubventionDetailSubventionFragment,
  granteesCount: number,
  consumed: number | null,
): { current: number; max: number } | undefined => {
  const each =
    subvention.__typename === "SubventionDiscountAmount"
      ? (subvention.discountAmountProductQuantity ?? 0)
      : subvention.__typename === "SubventionDiscountPercentage"
        ? // The funnel stores 0 where no limit was asked for.
          subvention.discountedProductQuantity || null
        : null;
  if (each === null) return undefined;
  const max = each * granteesCount;
  return { current: max - (consumed ?? 0), max };
};

/** In percent; a share of nothing is never used. */
export const usedShare = (amountConsumed: number, max: number): number =>
  max > 0 ? (amountConsumed / max) * 100 : 0;
