import { endOfDay } from "../../../core/dates/dates";
import type { SubventionConfirmInput } from "../../../core/graphql/types.generated";
import type { GranteeAmounts } from "../allowance-record/granteeAmount";
import type { SubventionBudgetDefaults } from "../funnel-state/getSubventionBudgetDefaults";
import type { SubventionBudgetFormValues } from "./subventionBudgetSchema";

const toCents = (euros: number | null | undefined) =>
  typeof euros === "number" ? Math.round(euros * 100) : undefined;

/** Stored amounts as the form has them. */
export const toBudgetFormValues = ({
  amountDiscounted,
  ...defaults
}: SubventionBudgetDefaults): SubventionBudgetFormValues => ({
  ...defaults,
  ...(amountDiscounted !== undefined && { amountDiscounted: amountDiscounted / 100 }),
});

/** What the form says of one share, in cents. */
export const granteeAmountsOf = ({
  amountDiscounted,
  ...values
}: SubventionBudgetFormValues): GranteeAmounts => ({
  ...values,
  amountDiscounted: toCents(amountDiscounted),
});

/** The amounts of a format alone; 0 is no limit. */
const amountsInput = (values: SubventionBudgetFormValues): SubventionConfirmInput => {
  const { productQuantity, maxInitialOfferPrice } = values;
  switch (values.subventionType) {
    case "FUND":
      return { amountByGrantee: values.amountByGrantee };
    case "DISCOUNT_AMOUNT":
      return { amountDiscounted: toCents(values.amountDiscounted), productQuantity };
    case "DISCOUNT_PERCENTAGE":
      return {
        productQuantity: productQuantity ?? 0,
        percentageDiscounted: values.percentageDiscounted,
        maxAmountDiscountedByGrantee: values.maxAmountDiscountedByGrantee ?? 0,
        maxAmountDiscountedPerArticle: values.maxAmountDiscountedPerArticle ?? 0,
      };
    case "FIXED_PRICE":
      return {
        productQuantity: productQuantity ?? 0,
        priceValue: values.priceValue,
        maxBudget: values.maxBudget,
        maxInitialOfferPrice,
      };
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
