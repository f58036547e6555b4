/*
 * Checks the budget form without rendering it: which fields the schema refuses, what a share
 * costs, and what is sent to the server. One valid set of values per format is the base, and each
 * case of the first table lays its changes over such a base. The tables therefore also record the
 * limits of budgetRules, which the schema runs.
 */
import { expect, test } from "vitest";
import { addDays, endOfDay } from "../../../core/dates/dates";
import type { SubventionConfirmInput } from "../../../core/graphql/types.generated";
import { granteeAmount } from "../allowance-record/granteeAmount";
import { budgetInput } from "./budgetInput";
import { subventionBudgetSchema, type SubventionBudgetFormValues } from "./subventionBudgetSchema";

type Values = SubventionBudgetFormValues;

const hour = 3_600_000;
/**
 * Eight days ahead is clear of the six-day minimum, so the dates are valid unless a case changes
 * them.
 */
const startsAt = new Date(Date.now() + 8 * 24 * hour);
const dates = { startsAt, endsAt: addDays(startsAt, 30) };
const fund: Values = { ...dates, subventionType: "FUND", amountByGrantee: 5000 };
const amount: Values = {
  ...dates,
  subventionType: "DISCOUNT_AMOUNT",
  amountDiscounted: 1250,
  productQuantity: 3,
};
/**
 * productQuantity is left out on purpose of the case: this format accepts a percentage without a
 * limit on articles.
 */
const percentage: Values = {
  ...dates,
  subventionType: "DISCOUNT_PERCENTAGE",
  percentageDiscounted: 20,
  maxAmountDiscountedByGrantee: 5000,
};
const price: Values = {
  ...dates,
  subventionType: "FIXED_PRICE",
  priceValue: 500,
  productQuantity: 2,
  maxBudget: 100_000,
};

/**
 * Gives each refused field once, in the order of its first issue. Valid values have no error,
 * which makes an empty set and so an empty list.
 */
const wrongFields = (values: Values) => [
  ...new Set(subventionBudgetSchema.safeParse(values).error?.issues.map(({ path }) => path[0])),
];

// Both sides of a limit are listed where it matters. With a price of 500, a maxBudget of 500 is
// refused because it must be higher, and a maxInitialOfferPrice of 499 is refused because it must
// not be lower. For a price of 0, a budget of 1 is enough.
test.each<[string, Values, Values, (keyof Values)[]]>([
  ["a fund", fund, {}, []],
  ["a fund of nothing", fund, { amountByGrantee: null }, ["amountByGrantee"]],
  ["a fund of 0", fund, { amountByGrantee: 0 }, ["amountByGrantee"]],
  ["a discount", amount, {}, []],
  ["a discount of 0", amount, { amountDiscounted: 0 }, ["amountDiscounted"]],
  ["a discount on half a product", amount, { productQuantity: 1.5 }, ["productQuantity"]],
  ["a discount on no product", amount, { productQuantity: null }, ["productQuantity"]],
  ["a percentage", percentage, {}, []],
  ["all of the price", percentage, { percentageDiscounted: 100 }, []],
  ["more than the price", percentage, { percentageDiscounted: 100.5 }, ["percentageDiscounted"]],
  ["less than 1 %", percentage, { percentageDiscounted: 0.5 }, ["percentageDiscounted"]],
  ["99 articles", percentage, { productQuantity: 99 }, []],
  ["100 articles", percentage, { productQuantity: 100 }, ["productQuantity"]],
  [
    "a percentage without an end",
    percentage,
    { maxAmountDiscountedByGrantee: null },
    ["maxAmountDiscountedByGrantee"],
  ],
  ["a price", price, {}, []],
  ["a price of 0 and a budget of 1 cent", price, { priceValue: 0, maxBudget: 1 }, []],
  ["the highest price", price, { priceValue: 100_000, maxBudget: 100_001 }, []],
  ["a price too high", price, { priceValue: 100_001, maxBudget: 200_000 }, ["priceValue"]],
  ["a price below 0", price, { priceValue: -1 }, ["priceValue"]],
  ["no price", price, { priceValue: null }, ["priceValue"]],
  ["a budget for one article", price, { maxBudget: 500 }, ["maxBudget"]],
  ["no article", price, { productQuantity: null }, ["productQuantity"]],
  ["articles cheaper already", price, { maxInitialOfferPrice: 499 }, ["maxInitialOfferPrice"]],
  ["a start in 5 days", fund, { startsAt: addDays(new Date(), 5) }, ["startsAt"]],
  [
    "a start in 5 days, and no end yet",
    fund,
    { startsAt: addDays(new Date(), 5), endsAt: null },
    ["startsAt", "endsAt"],
  ],
  ["a start in 6 days", fund, { startsAt: new Date(addDays(new Date(), 6).getTime() + hour) }, []],
  ["23 hours", fund, { endsAt: new Date(startsAt.getTime() + 23 * hour) }, ["endsAt"]],
  ["one day", fund, { endsAt: addDays(startsAt, 1) }, []],
  // What is still to be filled in comes first.
  ["no date and no amount", fund, { startsAt: null, amountByGrantee: null }, ["startsAt"]],
])("%s", (_what, values, changes, expected) => {
  // The changes are spread last, so a null in them replaces a valid value of the base.
  expect(wrongFields({ ...values, ...changes })).toEqual(expected);
});

// The number is the cost of one share: 3 products at 1250 make 3750, while a fixed price gives 0.
// For the percentage, the limits that weren't filled in are expected as 0.
test.each<[Values, number, SubventionConfirmInput]>([
  [fund, 5000, { amountByGrantee: 5000 }],
  [amount, 3750, { amountDiscounted: 1250, productQuantity: 3 }],
  [
    { ...amount, amountDiscounted: 1999, productQuantity: 1 },
    1999,
    { amountDiscounted: 1999, productQuantity: 1 },
  ],
  [
    percentage,
    5000,
    {
      percentageDiscounted: 20,
      maxAmountDiscountedByGrantee: 5000,
      maxAmountDiscountedPerArticle: 0,
      productQuantity: 0,
    },
  ],
  [price, 0, { priceValue: 500, productQuantity: 2, maxBudget: 100_000 }],
])("%j costs %i cents a share, and is sent with its own amounts", (values, each, sent) => {
  // An amount of another format that was typed before.
  const typed = { amountByGrantee: 700, ...values };
  // The 700 is spread first, so the fund's own 5000 replaces it. In the other formats it stays
  // among the values and must affect neither the cost nor the input.
  expect(granteeAmount(values.subventionType, typed)).toBe(each);
  // toEqual ignores undefined properties, so the fixed price may carry an undefined
  // maxInitialOfferPrice. The end is expected at the close of its day.
  expect(budgetInput(typed)).toEqual({ startsAt, endsAt: endOfDay(dates.endsAt), ...sent });
});
