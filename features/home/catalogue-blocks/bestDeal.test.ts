/*
 * Checks how toBestDeal turns a campaign into the few values a card shows, with one row for each
 * form of discount and one for none. The builders make up the smallest campaign the types allow.
 */
import { expect, test } from "vitest";
import { toBestDeal } from "./bestDeal";

type Node = Parameters<typeof toBestDeal>[0];
type Discount = NonNullable<Node["cardInfos"]>["discount"];

/**
 * The brand has no logo, so every expected deal has the thumbnail in its place.
 */
const campaign = (discount: Discount, hasInternalOffer = false): Node => ({
  __typename: "Campaign",
  id: "campaign",
  name: "Skates",
  thumbnailURL: "/thumbnail",
  hasInternalOffer,
  brand: { __typename: "Brand", id: "brand", name: "Glide", logoURL: null },
  cardInfos: { __typename: "CampaignCardInfos", campaignId: "campaign", discount },
});
const percentage = { __typename: "PercentageDiscount", percentagePercent: 20 } as const;
/**
 * The amount is in hundredths: 1550 is expected to read as 15.50, with a point or a comma.
 */
const flat = (percentComputed: number | null) =>
  ({ __typename: "FlatDiscount", amount: 1550, currency: "EUR", percentComputed }) as const;
const reward = (quantity: number, description = "seats") =>
  ({ __typename: "RewardDiscount", quantity, description }) as const;

// A reward of quantity 0 is marked as an internal offer too, which shows that SPECIAL goes first.
test.each<[Discount, boolean, object]>([
  [percentage, true, { offerType: "INTERNAL", discount: "-20%" }],
  [flat(12.7), false, { discount: "-12%" }],
  [flat(null), false, { discount: expect.stringMatching(/^-.*15[.,]50/) }],
  [reward(3), false, { discount: "3 seats" }],
  [reward(1), false, { discount: "seats" }],
  [reward(0, "A gift"), true, { offerType: "SPECIAL", offerTypeLabel: "A gift" }],
  [null, false, {}],
])("%j, internal: %s", (discount, isInternal, expected) => {
  const deal = { id: "campaign", title: "Skates", logo: "/thumbnail" };
  expect(toBestDeal(campaign(discount, isInternal))).toEqual({ ...deal, ...expected });
});
