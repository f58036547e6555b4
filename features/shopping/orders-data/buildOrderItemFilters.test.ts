/*
 * Pins how an orders search becomes the API's filter: where the day's limits fall, that they hold
 * all day, and that unset choices add no condition. The last table runs raw search values through
 * the schema instead.
 */
import { expect, test } from "vitest";
import { buildOrderItemFilters } from "./buildOrderItemFilters";
import { ordersSearchSchema } from "./ordersSearchSchema";

/**
 * Months count from zero, so both are 10 March in local time.
 */
const morning = new Date(2026, 2, 10, 8);
const evening = new Date(2026, 2, 10, 20);

test("an article archived or good until today is found where it belongs", () => {
  const archived = buildOrderItemFilters({ status: "archivedAt" }, morning).articles;
  expect(archived?.archivedAt?.lte?.getTime()).toBeGreaterThan(evening.getTime());

  // The limit is midnight UTC of the 10th. An expiry at 22:00 UTC lies after it, so it fails "lt"
  // and passes "gt": not expired yet, still available.
  const goodUntilTonight = new Date("2026-03-10T22:00:00.000Z").getTime();
  const expired = buildOrderItemFilters({ status: "expiredAt" }, morning).articles;
  expect(expired?.expiresAt?.lt?.getTime()).toBeLessThan(goodUntilTonight);
  const available = buildOrderItemFilters({ status: "available" }, morning).articles;
  expect(available?.OR?.[1]?.expiresAt?.gt?.getTime()).toBeLessThan(goodUntilTonight);
});

test("the filter stays the same all day, while its list grows", () => {
  for (const status of ["archivedAt", "available", "expiredAt"] as const)
    expect(buildOrderItemFilters({ status }, evening)).toEqual(
      buildOrderItemFilters({ status }, morning),
    );
});

test("only what is chosen is asked for", () => {
  const anyType = { productOrders: { product: { type: {} } } };
  expect(buildOrderItemFilters({})).toEqual(anyType);
  expect(buildOrderItemFilters({ status: "all", search: "", product: [] })).toEqual(anyType);
  expect(buildOrderItemFilters({ product: ["TICKET"], search: "lune" })).toEqual({
    search: "lune",
    productOrders: { product: { type: { in: ["TICKET"] } } },
  });
});

// When parsing fails, safeParse has no data, so one unknown value drops the whole search.
test.each([
  [{ search: 2026 }, { search: "2026" }],
  [{ status: "lost" }, undefined],
  [{ product: ["BOAT"] }, undefined],
])("an address with %j is read as %j", (search, expected) =>
  expect(ordersSearchSchema.safeParse(search).data).toEqual(expected),
);
