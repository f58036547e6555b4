import type { UserSubventionsQuery } from "./UserAllowancesTab.generated";

export type UserSubvention = NonNullable<UserSubventionsQuery["user"]>["subventions"][number];

const nothing = {
  discountTotalQuantity: 0,
  discountConsumedQuantity: 0,
  discountRemainingQuantity: 0,
  discountAmountPerUnit: 0,
  fundTotalAmount: 0,
  fundConsumedAmount: 0,
  fundRemainingAmount: 0,
  discountPercentageTotalAmount: 0,
  discountPercentageAmountConsumed: 0,
  discountPercentageAmountRemaining: 0,
  discountPercentageTotalQuantity: null as number | null,
  discountPercentageQuantityRemaining: 0,
  discountPercentageDiscounted: 0,
  fixedPriceTotalQuantity: null as number | null,
  fixedPriceQuantityConsumed: 0,
  fixedPriceQuantityRemaining: 0,
  fixedPriceAmountConsumed: 0,
  fixedPricePriceValue: 0,
};

/** What is still available, in whole per cent; all of it where there is no limit. */
const progress = (consumed: number, total: number) => ({
  consumptionProgress: 100 - Math.trunc((total > 0 ? consumed / total : 0) * 100),
});

/** How much of an allowance is left to a person, whatever its kind. Amounts are in cents. */
export const SubventionConsumptionCalculator = (subvention: UserSubvention) => {
  switch (subvention.__typename) {
    case "SubventionDiscountAmountDomain": {
      const total = subvention.discountAmountQuantityTotal ?? 0;
      const consumed = subvention.discountAmountQuantityConsumed ?? 0;
      return {
        ...nothing,
        discountTotalQuantity: total,
        discountConsumedQuantity: consumed,
        discountRemainingQuantity: total - consumed,
        discountAmountPerUnit: subvention.discountAmountAmountDiscounted ?? 0,
        ...progress(consumed, total),
      };
    }
    case "SubventionDiscountPercentageDomain": {
      const total = subvention.discountMaxConsumableAmount ?? 0;
      const consumed = subvention.discountPercentageAmountConsumed ?? 0;
      return {
        ...nothing,
        discountPercentageTotalAmount: total,
        discountPercentageAmountConsumed: consumed,
        discountPercentageAmountRemaining: total - consumed,
        discountPercentageTotalQuantity: subvention.discountPercentageQuantityTotal,
        discountPercentageQuantityRemaining: subvention.discountPercentageQuantityRemaining ?? 0,
        discountPercentageDiscounted: subvention.discountPercentageDiscounted ?? 0,
        ...progress(consumed, total),
      };
    }
    case "SubventionFundDomain": {
      const { amountTotal: total, amountConsumed: consumed } = subvention;
      return {
        ...nothing,
        fundTotalAmount: total,
        fundConsumedAmount: consumed,
        fundRemainingAmount: total - consumed,
        ...progress(consumed, total),
      };
    }
    case "SubventionFixedPriceDomain": {
      const total = subvention.quantityTotal ?? 0;
      const remaining = subvention.quantityRemaining ?? 0;
      const consumed = total - remaining;
      return {
        ...nothing,
        fixedPriceTotalQuantity: subvention.quantityTotal,
        fixedPriceQuantityConsumed: consumed,
        fixedPriceQuantityRemaining: remaining,
        fixedPriceAmountConsumed: subvention.fixedPriceAmountConsumed ?? 0,
        fixedPricePriceValue: subvention.priceValue ?? 0,
        ...progress(consumed, total),
      };
    }
    default:
      return { ...nothing, ...progress(0, 0) };
  }
};
