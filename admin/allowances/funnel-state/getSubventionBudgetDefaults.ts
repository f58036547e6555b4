/*
 * Turns a stored allowance into the values with which the budget form begins. `amountsOf` brings
 * the differently named fields of each kind of allowance under the form's own names;
 * `getSubventionBudgetDefaults` then drops the empty ones and adds format and dates. What has no
 * value is absent from the result rather than null.
 */
import type { SubventionConfirmInput, SubventionType } from "../../../core/graphql/types.generated";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";

/**
 * Takes its keys from the input that confirms an allowance, but makes each optional and takes null
 * away.
 */
export type SubventionBudgetDefaults = {
  [Field in keyof SubventionConfirmInput]?: NonNullable<SubventionConfirmInput[Field]>;
} & { subventionType?: SubventionType };

type Amounts = Omit<SubventionBudgetDefaults, "endsAt" | "startsAt" | "subventionType">;

const amountsOf = (
  subvention: SubventionFragment,
): Partial<Record<keyof Amounts, number | null>> => {
  switch (subvention.__typename) {
    case "SubventionDraft":
      return {
        amountByGrantee: subvention.draftAmountByGrantee,
        amountDiscounted: subvention.draftAmountDiscounted,
        productQuantity: subvention.draftProductQuantity,
        percentageDiscounted: subvention.draftPercentageDiscounted,
        maxAmountDiscountedByGrantee: subvention.draftMaxAmountDiscountedByGrantee,
        maxAmountDiscountedPerArticle: subvention.draftMaxAmountDiscountedPerArticle,
        priceValue: subvention.draftPriceValue,
        maxBudget: subvention.draftMaxBudget,
        maxInitialOfferPrice: subvention.draftMaxInitialOfferPrice,
      };
    case "SubventionDiscountAmount":
      return {
        amountDiscounted: subvention.discountAmountAmountDiscounted,
        productQuantity: subvention.discountAmountProductQuantity,
      };
    case "SubventionDiscountPercentage":
      return {
        percentageDiscounted: subvention.percentageDiscounted,
        maxAmountDiscountedByGrantee: subvention.maxAmountDiscountedByGrantee,
        maxAmountDiscountedPerArticle: subvention.maxAmountDiscountedPerArticle,
        productQuantity: subvention.discountedProductQuantity,
      };
    case "SubventionFixedPrice":
      return {
        priceValue: subvention.priceValue,
        productQuantity: subvention.productQuantity,
        maxBudget: subvention.maxBudget,
        maxInitialOfferPrice: subvention.maxInitialOfferPrice,
      };
    // The fund's amount is added by the caller, as its 0 has to survive the filter there.
    case "SubventionFund":
      return {};
  }
};

/** What the form of an allowance's budget begins with; a stored 0 is no limit, and left out. */
export const getSubventionBudgetDefaults = (
  subvention: SubventionFragment | null | undefined,
): SubventionBudgetDefaults => {
  if (!subvention) return {};
  // Drops null, undefined and 0 alike: `{ priceValue: 0, maxBudget: 500 }` becomes `{ maxBudget:
  // 500 }`.
  const amounts: Amounts = Object.fromEntries(
    Object.entries(amountsOf(subvention)).filter(([, amount]) => amount),
  );
  // Spreading null, false or undefined adds no key. The spreads for a fund and a fixed price test
  // against null and not for truth, which brings back the 0 that the filter has just removed.
  return {
    ...(subvention.type && { subventionType: subvention.type }),
    ...(subvention.startsAt && { startsAt: subvention.startsAt }),
    ...(subvention.endsAt && { endsAt: subvention.endsAt }),
    ...amounts,
    ...(subvention.__typename === "SubventionFund" &&
      subvention.amountByGrantee !== null && { amountByGrantee: subvention.amountByGrantee }),
    // Articles may be free.
    ...(subvention.__typename === "SubventionFixedPrice" &&
      subvention.priceValue !== null && { priceValue: subvention.priceValue }),
  };
};
