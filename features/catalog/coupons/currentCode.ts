import type { CouponClaimableFragment } from "./Coupons.generated";

const minute = 60 * 1000;

/** In minutes. An offer that gives no interval promises its codes for a day. */
const claimIntervalOf = ({ claimInterval }: Pick<CouponClaimableFragment, "claimInterval">) =>
  claimInterval || 24 * 60;

type Claimed = Pick<CouponClaimableFragment, "claimInterval" | "viewerClaimedCouponsPagination">;

/** When the viewer's newest code ends; null without one. */
export const codeEnd = (offer: Claimed): Date | null => {
  const claimedAt = offer.viewerClaimedCouponsPagination.nodes[0]?.claimedAt;
  return claimedAt ? new Date(claimedAt.getTime() + claimIntervalOf(offer) * minute) : null;
};

/** The viewer's newest code, while it is good. */
export const currentCode = (offer: Claimed, now: number): string | null => {
  const end = codeEnd(offer);
  return end && end.getTime() > now
    ? (offer.viewerClaimedCouponsPagination.nodes[0]?.value ?? null)
    : null;
};

/** No code can be had: none is left, or the viewer has had all of theirs. */
export const isOutOfClaims = ({
  inventoryQuantity,
  claimCountMax,
  viewerClaimedCouponsPagination: { totalCount },
}: CouponClaimableFragment): boolean =>
  (inventoryQuantity ?? 0) <= 0 || Boolean(claimCountMax && totalCount >= claimCountMax);
