/*
 * Checks the path from an allowance to its texts: the calculator works out the usage, and
 * usageTexts picks the key and count of what is left. Small builders make one allowance of each
 * type from the few numbers that matter to it, and a single table pairs them with the expected
 * results.
 */
import { expect, test } from "vitest";
import {
  SubventionConsumptionCalculator as consumptionOf,
  type UserSubvention,
} from "./SubventionConsumptionCalculator";
import { usageTexts } from "./usageTexts";

const common = {
  id: "1",
  name: "",
  state: "PUBLISHED",
  endsAt: new Date(),
  icon: null,
} as const;

const fund = (amountTotal: number, amountConsumed: number): UserSubvention => ({
  ...common,
  __typename: "SubventionFundDomain",
  type: "FUND",
  amountTotal,
  amountConsumed,
});
const pieces = (total: number, consumed: number): UserSubvention => ({
  ...common,
  __typename: "SubventionDiscountAmountDomain",
  type: "DISCOUNT_AMOUNT",
  discountAmountAmountDiscounted: 500,
  discountAmountQuantityTotal: total,
  discountAmountQuantityConsumed: consumed,
});
/**
 * Both quantities are null here, so an allowance without a remaining amount is expected to fall
 * back on a remaining quantity of 0.
 */
const percentage = (max: number | null, consumed: number): UserSubvention => ({
  ...common,
  __typename: "SubventionDiscountPercentageDomain",
  type: "DISCOUNT_PERCENTAGE",
  discountMaxConsumableAmount: max,
  discountPercentageDiscounted: 20,
  discountPercentageQuantityTotal: null,
  discountPercentageQuantityRemaining: null,
  discountPercentageAmountConsumed: consumed,
});
/**
 * Takes what remains, where the builders above take what was consumed: (5, 5) is an untouched
 * allowance, expected at 100.
 */
const fixedPrice = (total: number, remaining: number): UserSubvention => ({
  ...common,
  __typename: "SubventionFixedPriceDomain",
  type: "FIXED_PRICE",
  fixedPriceAmountConsumed: 0,
  priceValue: 900,
  quantityTotal: total,
  quantityRemaining: remaining,
});

test.each([
  [fund(10_000, 2550), 75, "fundRemainingAmount", 7450],
  [fund(0, 0), 100, "fundRemainingAmount", 0],
  [pieces(10, 3), 70, "discountAmountRemainingQuantity", 7],
  [percentage(5000, 5000), 0, "discountAmountRemainingQuantity", 0],
  [percentage(5000, 1000), 80, "discountPercentageRemainingAmount", 4000],
  [percentage(null, 0), 100, "discountAmountRemainingQuantity", 0],
  [fixedPrice(5, 5), 100, "fixedPriceRemainingAmount", 5],
])("allowance %#: %s", (subvention, progress, key, count) => {
  const usage = consumptionOf(subvention);
  expect(usage.consumptionProgress).toBe(progress);
  expect(usageTexts(subvention.type, usage).remaining).toEqual({ key, count });
});
