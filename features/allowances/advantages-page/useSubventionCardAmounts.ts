import type { UserSubventionCardFragment } from "./AdvantagesPage.generated";

interface SubventionCardAmounts {
  quantityTotal: number;
  quantityConsumed: number;
  quantityRemaining: number;
  /** In cents, as the following ones. */
  amountTotal: number;
  /** Of a discount by amount: what each article costs less. */
  amountConsumed: number;
  amountRemaining: number;
}

const readAmounts = (card: UserSubventionCardFragment) => {
  switch (card.__typename) {
    case "SubventionDiscountAmountDomain": {
      const total = card.discountAmountQuantityTotal ?? 0;
      const consumed = card.discountAmountQuantityConsumed ?? 0;
      return {
        quantity: [total, consumed, Math.max(total - consumed, 0)],
        amount: [0, card.discountAmountAmountDiscounted],
      };
    }
    case "SubventionDiscountPercentageDomain":
      return {
        quantity: [
          card.discountPercentageQuantityTotal,
          card.discountPercentageQuantityConsumed,
          card.discountPercentageQuantityRemaining,
        ],
        amount: [card.discountPercentageMaxConsumableAmount, card.discountPercentageAmountConsumed],
      };
    case "SubventionFixedPriceDomain":
      return {
        quantity: [
          card.discountFixedPriceQuantityTotal,
          card.discountFixedPriceQuantityConsumed,
          card.discountFixedPriceQuantityRemaining,
        ],
        amount: [0, card.discountFixedPriceAmountConsumed],
      };
    case "SubventionFundDomain":
      return { quantity: [], amount: [card.amountTotal, card.amountConsumed] };
  }
};

/** What is left of an allowance, whatever its kind; what it doesn't count is 0. */
export const useSubventionCardAmounts = (
  card: UserSubventionCardFragment,
): SubventionCardAmounts => {
  const { quantity, amount } = readAmounts(card);
  const amountTotal = amount[0] ?? 0;
  const amountConsumed = amount[1] ?? 0;
  return {
    quantityTotal: quantity[0] ?? 0,
    quantityConsumed: quantity[1] ?? 0,
    quantityRemaining: quantity[2] ?? 0,
    amountTotal,
    amountConsumed,
    amountRemaining: Math.max(amountTotal - amountConsumed, 0),
  };
};
