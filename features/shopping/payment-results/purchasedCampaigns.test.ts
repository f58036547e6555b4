/*
 * Checks how the articles of an order are summed by campaign, on orders built from pairs of
 * campaign and quantity.
 */
import { expect, test } from "vitest";
import { purchasedCampaigns } from "./purchasedCampaigns";

/**
 * A null campaign makes an offer that belongs to none.
 */
const order = (items: [campaign: string | null, quantity: number][]) => ({
  __typename: "Order" as const,
  id: "order",
  orderItemPagination: {
    __typename: "OrderItemPagination" as const,
    totalCount: items.length,
    edges: items.map(([campaign, quantity], i) => ({
      __typename: "OrderItemEdge" as const,
      cursor: String(i),
      node: {
        __typename: "OrderItem" as const,
        id: String(i),
        quantity,
        offer: {
          __typename: "OfferTicket" as const,
          id: "offer",
          campaign: campaign === null ? null : { __typename: "Campaign" as const, id: campaign },
        },
      },
    })),
  },
});

test("articles are counted by campaign, in the order of the first of each", () => {
  // Campaign b gets 2 + 1 = 3 and stays first, because a Map keeps a key where it was first set;
  // the 9 articles without a campaign count nowhere.
  expect(
    purchasedCampaigns(
      order([
        ["b", 2],
        ["a", 4],
        [null, 9],
        ["b", 1],
      ]),
    ),
  ).toEqual({ objectIDs: ["b", "a"], objectData: [{ quantity: 3 }, { quantity: 4 }] });
  expect(purchasedCampaigns(order([[null, 1]]))).toEqual({ objectIDs: [], objectData: [] });
});
