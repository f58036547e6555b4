/*
 * Pins which chips, which banner and which disabled flag an order item gets. Each case states just
 * the numbers that matter and itemOf fills in the rest of the item. A fixed now is passed in, so
 * the expiry cases give the same result on whatever day the tests run.
 */
import { expect, test } from "vitest";
import type { OrderStatus } from "../../../core/graphql/types.generated";
import type { OrderOfferFragment } from "./OrdersData.generated";
import { canDownloadArticles, computeOrderItemStatuses } from "./orderStatuses";

// Days are the reader's: the clocks change in between in many places.
const now = new Date(2026, 2, 10, 12);
/**
 * Date carries surplus days into the next month: at(31) is 10 April at noon.
 */
const at = (days: number, hour = 12) => new Date(2026, 2, 10 + days, hour);

interface Case {
  status?: OrderStatus;
  /**
   * Falls back to delivered, so that nothing is outstanding unless a case says so.
   */
  quantity?: number;
  delivered: number;
  archived?: number;
  expired?: number;
  /**
   * The closest expiry among the item's articles; left out, the item has none.
   */
  expiry?: Date;
}

/**
 * delivered has to stand before quantity in the pattern, because a default can read only names
 * that are already bound.
 */
const itemOf = ({
  status = "DELIVERED_FULL",
  delivered,
  quantity = delivered,
  archived = 0,
  expired = 0,
  expiry,
}: Case): OrderOfferFragment => ({
  __typename: "OrderItem",
  id: "item",
  amount: 2000,
  discountAmount: null,
  currency: "EUR",
  comment: null,
  status,
  quantity,
  countProductArticlesArchived: archived,
  countProductArticlesExpired: expired,
  closestProductArticleExpiration: expiry ?? null,
  productArticlePagination: {
    __typename: "ProductArticlePagination",
    totalCount: delivered,
    nodes: [],
  },
  offer: {
    __typename: "OfferTicket",
    id: "offer",
    name: "Cinéma",
    brand: { __typename: "Brand", id: "brand", logoURL: null },
    campaign: null,
  },
});

/**
 * Each row holds a name, the item, the chip keys in display order, the banner's key and isDisable.
 * Two rows fix the limit for expiring soon: 30 days and 23 hours count as 30 whole days and still
 * pass, 31 days do not.
 */
const cases: [string, Case, string[], string | undefined, boolean][] = [
  [
    "archived hides expired",
    { delivered: 3, archived: 3, expired: 3 },
    ["archived"],
    "archived",
    true,
  ],
  ["partly archived", { delivered: 2, archived: 1, expired: 2 }, ["expired"], "expired", true],
  ["partly expired", { delivered: 2, expired: 1 }, [], undefined, false],
  [
    "refunded before delivery",
    { status: "REFUNDED_FULL", delivered: 0, quantity: 2 },
    ["processing", "refundedFull"],
    "processing",
    false,
  ],
  [
    "refunded after delivery",
    { status: "REFUNDED_FULL", delivered: 1 },
    ["refundedFull"],
    "refundedFull",
    true,
  ],
  [
    "cancelled",
    { status: "CANCELED", delivered: 0, quantity: 1 },
    ["processing"],
    "processing",
    false,
  ],
  [
    "partly delivered, soon over",
    { status: "DELIVERED_PARTIAL", delivered: 2, quantity: 5, expiry: at(10) },
    ["deliveredPartial", "expireSoon"],
    undefined,
    false,
  ],
  [
    "30 days and 23 hours left",
    { delivered: 1, expiry: at(31, 11) },
    ["expireSoon"],
    undefined,
    false,
  ],
  ["31 days left", { delivered: 1, expiry: at(31) }, [], undefined, false],
  ["an expiry in the past", { delivered: 2, expired: 1, expiry: at(0, 11) }, [], undefined, false],
  ["nothing to say", { delivered: 1 }, [], undefined, false],
];

test.each(cases)("%s", (_name, item, keys, banner, isDisable) => {
  const result = computeOrderItemStatuses(itemOf(item), now);
  expect(result.statuses.map(({ key }) => key)).toEqual(keys);
  expect(result.banner?.key).toBe(banner);
  expect(result.isDisable).toBe(isDisable);
});

// The stubbed t prints its key and values, so the count can be read from the label: 5 ordered less
// 2 delivered leaves 3.
test("a partial delivery counts what is still to come", () => {
  const item = itemOf({ status: "DELIVERED_PARTIAL", delivered: 2, quantity: 5 });
  const t = (key: string, values: object) => `${key} ${JSON.stringify(values)}`;
  const [chip] = computeOrderItemStatuses(item, now).statuses;
  expect(chip?.label(t as Parameters<typeof chip.label>[0], item)).toContain('{"count":3}');
});

// A full refund after delivery disables the item but does not stop the download; a cancelled order
// does, even with 2 articles delivered.
test.each([
  ["DELIVERED_FULL", 1, true],
  ["DELIVERED_FULL", 0, false],
  ["CANCELED", 2, false],
  ["REFUNDED_FULL", 1, true],
] as const)("articles of an item %s with %d delivered can be had: %s", (status, count, expected) =>
  expect(canDownloadArticles(status, count)).toBe(expected),
);
