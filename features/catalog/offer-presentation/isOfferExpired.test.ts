import { expect, test } from "vitest";
import { isOfferExpired } from "./isOfferExpired";
import type { OfferExpirationFragment } from "./OfferPresentation.generated";

const now = new Date(2026, 5, 15, 14, 30);
const ticket = (expiresAt: Date | null, expiresInDays: number | null = null) =>
  ({
    __typename: "OfferTicket",
    id: "o",
    product: { __typename: "Product", id: "p", expiresAt, expiresInDays },
  }) as const;

test.each<[string, OfferExpirationFragment, boolean]>([
  ["a ticket through its last day", ticket(new Date(2026, 5, 15)), false],
  ["a ticket of yesterday", ticket(new Date(2026, 5, 14, 23, 59)), true],
  ["a ticket that counts from its purchase", ticket(null, 30), false],
  [
    "a promo code of yesterday",
    {
      __typename: "OfferCouponPublic",
      id: "o",
      coupon: { __typename: "Coupon", id: "c", expiresAt: new Date(2026, 5, 14) },
    },
    true,
  ],
  ["a link", { __typename: "OfferUrl", id: "o" }, false],
])("%s: expired %s", (_case, offer, expired) => expect(isOfferExpired(offer, now)).toBe(expired));
