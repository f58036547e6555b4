/*
 * Decides whether a draft can be confirmed. The rules of its kind and those common to all kinds
 * each mark a field as wrong or not, and the wrong ones are thrown together, so that a form can
 * show them at once.
 */
import { validationError } from "../errors";
import type { AllowanceDraftRecord } from "./records";

/**
 * The bound itself is excluded and null is never above it, so `!isAbove(0, value)` refuses null, 0
 * and negative amounts alike.
 */
const isAbove = (least: number, value: number | null) => value !== null && value > least;
const isWhole = (value: number | null) => value === null || Number.isInteger(value);

/** The amounts that each kind cannot do without, and the rule that a wrong one breaks. */
const wrongAmounts = (draft: AllowanceDraftRecord): Record<string, boolean> => {
  switch (draft.type) {
    case "FUND":
      return { amountByGrantee: !isAbove(0, draft.amountByGrantee) };
    case "DISCOUNT_AMOUNT":
      return {
        amountDiscounted: !isAbove(0, draft.amountDiscounted),
        productQuantity: !isAbove(0, draft.productQuantity),
      };
    // A percentage of 100 passes and 101 doesn't. The limit per article and the quantity may be
    // missing, but not negative.
    case "DISCOUNT_PERCENTAGE":
      return {
        percentageDiscounted:
          !isAbove(0, draft.percentageDiscounted) || isAbove(100, draft.percentageDiscounted),
        maxAmountDiscountedByGrantee: !isAbove(0, draft.maxAmountDiscountedByGrantee),
        maxAmountDiscountedPerArticle: (draft.maxAmountDiscountedPerArticle ?? 0) < 0,
        productQuantity: (draft.productQuantity ?? 0) < 0,
      };
    // The bound of -1 lets a price of 0 through. The budget must be whole and exceed the price: at
    // a price of 1000, 1000 is refused and 1001 passes.
    case "FIXED_PRICE":
      return {
        priceValue: !isAbove(-1, draft.priceValue),
        maxBudget: !isAbove(draft.priceValue ?? 0, draft.maxBudget) || !isWhole(draft.maxBudget),
        productQuantity: !isAbove(0, draft.productQuantity),
        maxInitialOfferPrice:
          draft.maxInitialOfferPrice !== null &&
          draft.maxInitialOfferPrice < (draft.priceValue ?? 0),
      };
    // A draft whose kind hasn't been chosen fails on its type.
    default:
      return { type: true };
  }
};

/** Whether a draft is complete enough to become an allowance; throws what is wrong with it. */
export const checkConfirm = (draft: AllowanceDraftRecord, now: Date): void => {
  const { startsAt, endsAt, granteesTypes, spendingModes } = draft;
  // The start must lie ahead of now and the end after the start; without a start both are wrong.
  const wrong = Object.entries({
    ...wrongAmounts(draft),
    spendingModes: spendingModes.length === 0,
    granteesTypes: !granteesTypes?.length,
    startsAt: !startsAt || new Date(startsAt) <= now,
    endsAt: !startsAt || !endsAt || new Date(endsAt) <= new Date(startsAt),
  }).filter(([, isWrong]) => isWrong);
  if (wrong.length > 0)
    throw validationError(Object.fromEntries(wrong.map(([field]) => [field, "isValid"])));
};
