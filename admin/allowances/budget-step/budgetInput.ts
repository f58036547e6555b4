/*
 * Turns the form values into the input of the confirmation. The format selects which amounts go
 * along, so leftovers of another format are dropped, and the dates are added for all formats.
 */
import { endOfDay } from "../../../core/dates/dates";
import type { SubventionConfirmInput } from "../../../core/graphql/types.generated";
import type { SubventionBudgetFormValues } from "./subventionBudgetSchema";

/** The amounts of a format alone; 0 is no limit. */
const amountsInput = (values: SubventionBudgetFormValues): SubventionConfirmInput => {
  const { productQuantity, maxInitialOfferPrice } = values;
  switch (values.subventionType) {
    case "FUND":
      return { amountByGrantee: values.amountByGrantee };
    case "DISCOUNT_AMOUNT":
      return { amountDiscounted: values.amountDiscounted, productQuantity };
    // `??` replaces only null and undefined: an empty productQuantity is sent as 0, a 3 stays 3.
    case "DISCOUNT_PERCENTAGE":
      return {
        productQuantity: productQuantity ?? 0,
        percentageDiscounted: values.percentageDiscounted,
        maxAmountDiscountedByGrantee: values.maxAmountDiscountedByGrantee ?? 0,
        maxAmountDiscountedPerArticle: values.maxAmountDiscountedPerArticle ?? 0,
      };
    // maxInitialOfferPrice is passed on as it is, without turning an empty one into 0.
    case "FIXED_PRICE":
      return {
        productQuantity: productQuantity ?? 0,
        priceValue: values.priceValue,
        maxBudget: values.maxBudget,
        maxInitialOfferPrice,
      };
    // Without a format only the dates are sent.
    default:
      return {};
  }
};

export const budgetInput = (values: SubventionBudgetFormValues): SubventionConfirmInput => ({
  startsAt: values.startsAt,
  // The last day counts whole.
  endsAt: values.endsAt && endOfDay(values.endsAt),
  ...amountsInput(values),
});
