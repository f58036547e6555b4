import { expect, test } from "vitest";
import type { AllowanceUsage } from "../../../core/pricing/allowanceUsage";
import { purchaseOf, type Choice, type Purchase } from "./purchase";

const common = { id: "v", priceCurrency: "EUR" };
const fixed = (priceValue: number | null, inventoryQuantity: number | null = null) => ({
  ...common,
  __typename: "ProductVariantPriceFixed" as const,
  priceValue,
  inventoryQuantity,
});
const range = {
  ...common,
  __typename: "ProductVariantPriceRange" as const,
  priceMin: 1000,
  priceMax: 15_000,
  inventoryQuantity: null,
};
const dated = {
  ...common,
  __typename: "ProductVariantPriceDynamic" as const,
  priceValue: 3000,
  inventoryQuantity: null,
};
const percentage = (
  percentageDiscounted: number,
  amountTotal: number,
  quantityTotal = 0,
  quantityConsumed = 0,
): AllowanceUsage => ({
  __typename: "DiscountPercentageSubventionUsageDetails",
  subvention: { percentageDiscounted, maxAmountDiscountedPerArticle: 500 },
  amountTotal,
  amountConsumed: 0,
  quantityTotal,
  quantityConsumed,
});
const amountOff: AllowanceUsage = {
  __typename: "DiscountAmountSubventionUsageDetails",
  subvention: { amountDiscounted: 800 },
  quantityTotal: null,
  quantityConsumed: 0,
};
const tenPercent = { __typename: "DiscountPercentage" as const, percentOff: 10 };
const flat = { __typename: "DiscountFlat" as const, amountOff: 200 };

// Worked out by hand, in cents.
test.each<[string, Omit<Choice, "discount"> & Partial<Choice>, Partial<Purchase>]>([
  [
    "three capped discounts out of one budget",
    {
      variant: fixed(5000),
      discount: tenPercent,
      allowance: percentage(20, 2000),
      quantity: 3,
    },
    { quantity: 3, maximum: 4, basePrice: 5000, unitPrice: 4000, total: 12_000 },
  ],
  [
    "a chosen value, less both discounts",
    { variant: range, discount: flat, allowance: amountOff, customAmount: 2500, quantity: 3 },
    { basePrice: 2500, unitPrice: 1500, total: 4500, maximum: 10 },
  ],
  [
    "a value under the least one has no price",
    { variant: range, customAmount: 500, quantity: 1 },
    { total: null },
  ],
  ["no value yet", { variant: range, customAmount: null, quantity: 1 }, { total: null }],
  [
    "the day's price and discount, never the product's own",
    {
      variant: dated,
      discount: flat,
      allowance: percentage(10, 1000),
      datedPrice: {
        __typename: "ProductVariantDynamicPrice",
        amount: 4200,
        discountAmount: 600,
        inventoryQuantity: 3,
      },
      quantity: 5,
    },
    { quantity: 3, maximum: 3, isLimitedByStock: true, basePrice: 4200, unitPrice: 3240 },
  ],
  ["no day yet", { variant: dated, quantity: 1 }, { total: null, quantity: 1 }],
  [
    "out of stock",
    { variant: fixed(1000, 0), quantity: 1 },
    { quantity: 0, total: 0, isLimitedByStock: false },
  ],
  [
    "a stock of 11 is no limit, one of 10 is",
    { variant: fixed(1000, 11), quantity: 10 },
    { maximum: 10, isLimitedByStock: false },
  ],
  [
    "the last ten",
    { variant: fixed(1000, 10), quantity: 10 },
    { maximum: 10, isLimitedByStock: true },
  ],
  [
    "all articles of the allowance are taken",
    { variant: fixed(1000), allowance: percentage(20, 9000, 4, 4), quantity: 1 },
    { isAllowanceUsedUp: true, quantity: 1 },
  ],
  ["stored without a price", { variant: fixed(null), quantity: 1 }, { total: null }],
])("%s", (_case, choice, purchase) =>
  expect(purchaseOf({ discount: null, ...choice })).toMatchObject(purchase),
);
