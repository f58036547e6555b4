/*
 * Lists the conditions that a single field's type can't express: what each format requires, its
 * limits, and how values relate to each other. The schema goes through the list in order, skips
 * rules of other formats, and reports the text of a broken rule at its field. Since it keeps one
 * issue per field, the order decides which reason is shown.
 */
import { addDays, isBefore } from "../../../core/dates/dates";
import type { SubventionType } from "../../../core/graphql/types.generated";
import type { SubventionBudgetFormValues } from "./subventionBudgetSchema";

type Values = SubventionBudgetFormValues;

export interface BudgetRule {
  /** Without one it holds for every format. */
  type?: SubventionType;
  /**
   * Where the message appears, even if the rule reads other fields as well.
   */
  field: keyof Values;
  /** Within the texts of the step. */
  text: string;
  /**
   * Gets all values, so that a field can be compared with another one.
   */
  isBroken: (values: Values) => boolean;
}

/**
 * In cents, and itself still allowed.
 */
const highestPrice = 100_000;

/**
 * Only null and undefined are missing; 0 is a value.
 */
const isMissing = (field: keyof Values) => (values: Values) => values[field] == null;
/**
 * A missing value is neither below nor above a limit, so optional fields pass. The limit itself
 * passes too.
 */
const isBelow = (least: number, value: number | null | undefined) => value != null && value < least;
const isAbove = (most: number, value: number | null | undefined) => value != null && value > most;

/** What the amounts and dates must be to each other. A 0 where more is needed is refused before. */
export const budgetRules: readonly BudgetRule[] = [
  {
    type: "FUND",
    field: "amountByGrantee",
    text: "amountByGrantee.required",
    isBroken: isMissing("amountByGrantee"),
  },
  {
    type: "DISCOUNT_AMOUNT",
    field: "amountDiscounted",
    text: "amountDiscounted.required",
    isBroken: isMissing("amountDiscounted"),
  },
  {
    type: "DISCOUNT_AMOUNT",
    field: "productQuantity",
    text: "productQuantity.required",
    isBroken: isMissing("productQuantity"),
  },
  {
    type: "DISCOUNT_PERCENTAGE",
    field: "percentageDiscounted",
    text: "percentageDiscounted.required",
    // 0.5 and 100.5 are broken, 1 and 100 are not.
    isBroken: ({ percentageDiscounted: percent }) =>
      percent == null || isBelow(1, percent) || isAbove(100, percent),
  },
  {
    type: "DISCOUNT_PERCENTAGE",
    field: "maxAmountDiscountedByGrantee",
    text: "maxAmountDiscountedByGrantee.required",
    isBroken: isMissing("maxAmountDiscountedByGrantee"),
  },
  {
    type: "DISCOUNT_PERCENTAGE",
    field: "productQuantity",
    text: "productQuantity.valueError",
    // 99 passes and 100 doesn't; an empty quantity passes, as it is optional here.
    isBroken: ({ productQuantity }) => isAbove(99, productQuantity),
  },
  {
    type: "FIXED_PRICE",
    field: "priceValue",
    text: "priceValue.required",
    isBroken: isMissing("priceValue"),
  },
  {
    type: "FIXED_PRICE",
    field: "priceValue",
    text: "priceValue.valueError",
    // A price of 0 is valid, unlike the other amounts.
    isBroken: ({ priceValue }) => isBelow(0, priceValue) || isAbove(highestPrice, priceValue),
  },
  {
    type: "FIXED_PRICE",
    field: "maxBudget",
    text: "maxBudget.required",
    isBroken: isMissing("maxBudget"),
  },
  {
    type: "FIXED_PRICE",
    field: "maxBudget",
    text: "maxBudget.valueError",
    // The budget must exceed the price: 500 against 500 is broken, 501 is not. A missing budget is
    // left to the rule above, and a missing price counts as 0.
    isBroken: ({ maxBudget, priceValue }) => maxBudget != null && maxBudget <= (priceValue ?? 0),
  },
  {
    type: "FIXED_PRICE",
    field: "productQuantity",
    text: "productQuantity.valueError",
    isBroken: isMissing("productQuantity"),
  },
  {
    type: "FIXED_PRICE",
    field: "maxInitialOfferPrice",
    text: "maxInitialOfferPrice.valueError",
    // The price is the lower limit: for 500, an offer price of 499 is broken and 500 passes.
    isBroken: ({ maxInitialOfferPrice, priceValue }) =>
      priceValue != null && isBelow(priceValue, maxInitialOfferPrice),
  },
  {
    field: "endsAt",
    text: "endsAt.min",
    // Exactly one day is enough, 23 hours are not. Both dates exist by now, as a missing one keeps
    // the rules from running.
    isBroken: ({ startsAt, endsAt }) => isBefore(endsAt, addDays(startsAt, 1)),
  },
];
