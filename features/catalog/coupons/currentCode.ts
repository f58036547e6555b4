import type { CouponClaimableFragment } from "./Coupons.generated";

const minute = 60 * 1000;

/** In minutes. An offer that gives no interval promises its codes for a day. */
const claimIntervalOf = ({ claimInterval }: Pick<CouponClaimableFragment, "claimInterval">) =>
  claimInterval || 24 * 60;

/** The viewer's newest code, while it is good. */
export const currentCode = (
  offer: Pick<CouponClaimableFragment, "claimInterval" | "viewerClaimedCouponsPagination">,
  now: number,
): string | null => {
  const newest = offer.viewerClaimedCouponsPagination.nodes[0];
  const isGood =
    newest?.claimedAt && newest.claimedAt.getTime() + claimIntervalOf(offer) * minute > now;
  return isGood ? newest.value : null;
};

/** No code can be had: none is left, or the viewer has had all of theirs. */
export const isOutOfClaims = ({
  inventoryQuantity,
  claimCountMax,
  viewerClaimedCouponsPagination: { totalCount },
}: CouponClaimableFragment): boolean =>
  (inventoryQuantity ?? 0) <= 0 || Boolean(claimCountMax && totalCount >= claimCountMax);
