import { endOfDay, isBefore } from "../../../core/dates/dates";
import type { OfferExpirationFragment } from "./OfferPresentation.generated";

/** The last day on which what the offer gives can be used, when it is a fixed one. */
export const expiryDate = (offer: OfferExpirationFragment): Date | null => {
  switch (offer.__typename) {
    case "OfferGiftCard":
    case "OfferTicket":
      return offer.product.expiresAt;
    case "OfferCouponClaimable":
      return offer.expiresAt;
    case "OfferCouponPublic":
      return offer.coupon?.expiresAt ?? null;
    default:
      return null;
  }
};

/** An offer is good through the whole of its last day. */
export const isOfferExpired = (offer: OfferExpirationFragment, now = new Date()): boolean => {
  const date = expiryDate(offer);
  return date !== null && isBefore(endOfDay(date), now);
};
