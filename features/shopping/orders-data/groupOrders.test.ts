/*
 * Checks how orders fall into groups by local day and invoice, which order's id stands for a
 * group, and that the newest day comes first.
 */
import { expect, test } from "vitest";
import { groupOrders, orderGroupKey } from "./groupOrders";

/**
 * No identifier gives no invoice, while "" gives an invoice with an empty identifier; both must
 * count as having none.
 */
const order = (id: string, createdAt: string, identifier?: string) => ({
  node: {
    id,
    createdAt: new Date(createdAt),
    invoice: identifier === undefined ? null : { __typename: "Invoice" as const, id, identifier },
  },
});

test.each([
  [
    "orders of one day without invoice stay apart",
    [order("new", "2026-03-10T15:00"), order("old", "2026-03-10T09:00", "")],
    ["2026-03-10 new", "2026-03-10 old"],
  ],
  [
    "two invoices of one day make two groups, one invoice makes one",
    [
      order("c", "2026-03-10T15:00", "F3"),
      order("b", "2026-03-10T09:00", "F2"),
      order("a", "2026-03-10T08:00", "F2"),
    ],
    ["2026-03-10 c", "2026-03-10 b"],
  ],
  [
    "the newest day comes first, by the person's own calendar",
    [order("b", "2026-03-09T23:59", "F1"), order("a", "2026-03-10T00:01", "F2")],
    ["2026-03-10 a", "2026-03-09 b"],
  ],
])("%s", (_name, edges, expected) => {
  const groups = groupOrders(edges);
  expect(groups.map(({ date, orderId }) => `${date} ${orderId}`)).toEqual(expected);
  // Keys must differ between groups, since OrderGroups uses them as list keys and accordion
  // values.
  expect(new Set(groups.map(orderGroupKey)).size).toBe(expected.length);
});
