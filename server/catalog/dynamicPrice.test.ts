/*
 * Checks the prices by day that priceOn makes up, using the variants of a fresh Backend. Only
 * dynamic variants are kept, since a fixed price doesn't vary by day and a range has no price for
 * a day. The current time is passed in as a fixed instant, so the dates tested don't depend on the
 * day the tests run. One test goes through sixty days of prices, the other looks at the limit
 * between yesterday and today in Paris.
 */
import { expect, test } from "vitest";
import { Backend } from "../backend";
import { priceOn } from "./dynamicPrice";

const day = 24 * 60 * 60 * 1000;
/**
 * A Monday, at 10:00 in Paris, which is one hour ahead of UTC at this time of year. The limits in
 * the second test rely on that hour.
 */
const now = new Date("2026-03-02T09:00:00Z");
/**
 * Returning an array of one or none, instead of filtering, lets TypeScript narrow the type to the
 * dynamic variant, whose priceValue is read below.
 */
const variants = new Backend().db.productVariants
  .all()
  .flatMap((variant) => (variant.__typename === "ProductVariantPriceDynamic" ? [variant] : []));

test("a day keeps its price, and none is below the price that the offer announces", () => {
  const prices = variants.flatMap((variant) =>
    Array.from({ length: 60 }, (_, index) => {
      // The days run from 2 March to 30 April. Clocks go forward in Paris on 29 March, but
      // starting from mid-morning the extra hour never skips or repeats a day.
      const date = new Date(now.getTime() + index * day);
      const price = priceOn(variant, date, now);
      // Each call builds a new object, so the contents are compared and not the identity. On a
      // closed day both calls have to give null.
      expect(priceOn(variant, date, now)).toEqual(price);
      // What is left above the announced price once the discount is taken off, or null on a closed
      // day. With 4700 announced and a price of 5050, 20 percent would be 1010, but priceOn caps
      // it at 350, which leaves exactly 0.
      return price && price.amount - price.discountAmount - variant.priceValue;
    }),
  );
  // Shows that closed days do occur in the sample; priceOn closes about one day in ten.
  expect(prices).toContain(null);
  // Zero is allowed, because the cap on the discount may bring a price right down to the announced
  // one. Closed days are dropped first, as they have no price to compare.
  expect(Math.min(...prices.filter((price) => price !== null))).toBeGreaterThanOrEqual(0);
});

test("a past day cannot be had, today can until midnight in Paris", () => {
  // A variant may happen to be closed on this day, and then gives null at any hour, so it could
  // not show the difference between today and yesterday.
  const open = variants.filter((variant) => priceOn(variant, now, now));
  // Without this, an empty list would let the loop below run zero times and the test pass without
  // checking anything.
  expect(open.length).toBeGreaterThan(0);
  for (const variant of open) {
    // This is 23:59 in Paris, still 2 March. The price is drawn from the variant's id and the
    // Paris day, not from the hour, so it has to equal the morning's.
    expect(priceOn(variant, new Date("2026-03-02T22:59:00Z"), now)).toEqual(
      priceOn(variant, now, now),
    );
    // One day earlier, at 23:59 in Paris on 1 March: the last minute of yesterday is already
    // refused.
    expect(priceOn(variant, new Date("2026-03-01T22:59:00Z"), now)).toBeNull();
  }
});
