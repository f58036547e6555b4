import { expect, test } from "vitest";
import { claimIntervalText } from "./claimIntervalText";
import type { CouponClaimableFragment } from "./Coupons.generated";
import { codeEnd, currentCode, isOutOfClaims } from "./currentCode";

const now = Date.UTC(2026, 5, 15, 12);
const offer = (
  changes: Partial<CouponClaimableFragment>,
  claimed = 1,
): CouponClaimableFragment => ({
  __typename: "OfferCouponClaimable",
  id: "o",
  claimInterval: 1440,
  claimCountMax: null,
  inventoryQuantity: 5,
  url: null,
  viewerClaimedCouponsPagination: {
    __typename: "ClaimedCouponPagination",
    totalCount: claimed,
    nodes: [
      {
        __typename: "ClaimedCoupon" as const,
        id: "c",
        value: "CODE",
        claimedAt: new Date(now - 30 * 60_000),
      },
    ].slice(0, claimed),
  },
  ...changes,
});

test.each<[string, CouponClaimableFragment, string | null]>([
  ["half an hour old, good for a day", offer({}), "CODE"],
  ["half an hour old, good for 20 minutes", offer({ claimInterval: 20 }), null],
  ["good for the day that is promised without an interval", offer({ claimInterval: null }), "CODE"],
  ["never claimed", offer({}, 0), null],
])("a code %s", (_case, claimable, code) => expect(currentCode(claimable, now)).toBe(code));

test("a code ends when its interval does, whatever the offer's own last day", () => {
  expect(codeEnd(offer({ claimInterval: 60 }))).toEqual(new Date(now + 30 * 60_000));
  expect(codeEnd(offer({}, 0))).toBeNull();
});

test.each<[string, CouponClaimableFragment, boolean]>([
  ["some are left", offer({}), false],
  ["none is left", offer({ inventoryQuantity: 0 }), true],
  ["no stock was given", offer({ inventoryQuantity: null }), true],
  ["the person has had all of theirs", offer({ claimCountMax: 3 }, 3), true],
  ["the person may have one more", offer({ claimCountMax: 3 }, 2), false],
  ["no limit for a person", offer({ claimCountMax: 0 }, 9), false],
])("%s: out of claims %s", (_case, claimable, isOut) =>
  expect(isOutOfClaims(claimable)).toBe(isOut),
);

test("intervals are told in hours up to three days, then in days", () => {
  expect([0, 60, 4320, 10_080].map(claimIntervalText)).toEqual([
    "24h",
    "an hour",
    "3 days",
    "7 days",
  ]);
});
