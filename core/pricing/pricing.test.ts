import { expect, test } from "vitest";
import { allowanceTotalPrice, allowanceUnitPrice } from "./allowancePrice";
import type { AllowanceUsage } from "./allowanceUsage";
import { applyProductDiscount, type ProductDiscount } from "./productDiscount";
import { allowanceQuantityLimit, effectiveInventoryQuantity } from "./quantityLimits";

const percentage = (
  percentageDiscounted: number,
  { cap = null, budget = null, used = 0, quota = null, taken = 0 }: Record<string, number | null>,
): AllowanceUsage => ({
  __typename: "DiscountPercentageSubventionUsageDetails",
  subvention: { percentageDiscounted, maxAmountDiscountedPerArticle: cap ?? null },
  amountTotal: budget ?? null,
  amountConsumed: used ?? 0,
  quantityTotal: quota ?? null,
  quantityConsumed: taken ?? 0,
});
const amountOff = (amountDiscounted: number, total?: number, taken?: number): AllowanceUsage => ({
  __typename: "DiscountAmountSubventionUsageDetails",
  subvention: { amountDiscounted },
  quantityTotal: total ?? null,
  quantityConsumed: taken ?? 0,
});
const fixedPrice = (priceValue: number, quantityRemaining = 4): AllowanceUsage => ({
  __typename: "FixedPriceSubventionUsageDetails",
  subvention: { priceValue },
  quantityRemaining,
});
const percentOff = (value: number): ProductDiscount => ({
  __typename: "DiscountPercentage",
  percentOff: value,
});
const flat = (value: number): ProductDiscount => ({ __typename: "DiscountFlat", amountOff: value });

// Worked out by hand: price, product discount, allowance, quantity; then the first article, all.
test.each<[string, number, ProductDiscount | null, AllowanceUsage | null, number, number, number]>([
  ["nothing lowers it", 1290, null, null, 3, 1290, 3870],
  ["floored like the server: 929.99… is 929", 1000, percentOff(7), null, 2, 929, 1858],
  ["a flat discount above the price", 300, flat(500), null, 2, 0, 0],
  // 4500 after the product; 900 off each, capped at 500.
  [
    "capped per article",
    5000,
    percentOff(10),
    percentage(20, { cap: 500, budget: 2000 }),
    3,
    4000,
    12_000,
  ],
  // 1500 off, then the 500 that are left, then nothing.
  ["the budget runs out", 3000, null, percentage(50, { budget: 2000 }), 3, 1500, 7000],
  [
    "a budget smaller than the cap",
    5000,
    flat(500),
    percentage(20, { cap: 600, budget: 300 }),
    1,
    4200,
    4200,
  ],
  ["no budget left", 5000, flat(500), percentage(20, { budget: 800, used: 900 }), 2, 4500, 9000],
  ["a cap of 0 is none", 5000, null, percentage(20, { cap: 0 }), 2, 4000, 8000],
  ["an odd cent: 333 less 10 % is 299", 333, null, percentage(10, { budget: 50 }), 2, 299, 616],
  ["an amount off", 2500, flat(200), amountOff(800), 3, 1500, 4500],
  ["an amount above the price", 600, null, amountOff(800), 2, 0, 0],
  ["a fixed price", 2500, flat(300), fixedPrice(1500), 2, 1500, 3000],
  ["a fixed price above the article's", 900, null, fixedPrice(1500), 1, 1500, 1500],
  ["nothing bought", 900, null, amountOff(100), 0, 800, 0],
])("%s", (_case, price, discount, usage, quantity, first, total) => {
  const discounted = applyProductDiscount(price, discount);
  expect(allowanceUnitPrice(discounted, usage)).toBe(first);
  expect(allowanceTotalPrice(discounted, quantity, usage)).toBe(total);
});

test.each<[string, AllowanceUsage | null, number | null, number]>([
  ["no allowance", null, 5000, Number.POSITIVE_INFINITY],
  [
    "measured before the product's discount: 2000 / 500",
    percentage(20, { cap: 500, budget: 2000 }),
    5000,
    4,
  ],
  ["a last article that the budget covers in part", percentage(50, { budget: 2000 }), 3000, 2],
  ["the quota is reached first", percentage(20, { budget: 90_000, quota: 3, taken: 1 }), 5000, 2],
  ["a quota of 0 is none", percentage(20, { budget: 2500, quota: 0 }), 5000, 3],
  ["nothing left", percentage(20, { budget: 2000, used: 2000 }), 5000, 0],
  [
    "no percentage, no use of the budget",
    percentage(0, { budget: 2000 }),
    5000,
    Number.POSITIVE_INFINITY,
  ],
  ["a price that is not known yet", percentage(20, { budget: 2000, quota: 3 }), null, 3],
  ["articles at a fixed price", fixedPrice(1500, 2), 5000, 2],
  ["tickets with an amount off", amountOff(400, 4, 3), 5000, 1],
  ["an amount off every ticket", amountOff(400), 5000, Number.POSITIVE_INFINITY],
])("how many: %s", (_case, usage, price, limit) =>
  expect(allowanceQuantityLimit(usage, price)).toBe(limit),
);

test("null, -1 and 11 are stock without end", () => {
  const unlimited = Number.POSITIVE_INFINITY;
  expect([null, undefined, -1, 11, 0, 10, 12].map(effectiveInventoryQuantity)).toEqual([
    unlimited,
    unlimited,
    unlimited,
    unlimited,
    0,
    10,
    12,
  ]);
});
