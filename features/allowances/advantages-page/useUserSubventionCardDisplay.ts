import { TwistedStar } from "../../../ui/pictures/pictures";
import type { SubventionCard } from "./subventionCard";
import { useSubventionCardAmounts } from "./useSubventionCardAmounts";

/** What a card shows of its allowance, and what it offers to do. */
export const useUserSubventionCardDisplay = (card: SubventionCard) => {
  const amounts = useSubventionCardAmounts(card);
  const { quantityTotal, quantityConsumed, quantityRemaining, amountTotal } = amounts;
  const { type, spendingModes, remainingReimbursementRequests } = card;

  const isActive = card.state === "PUBLISHED";
  const hasQuantity = quantityTotal > 0;
  const isPercentage = type === "DISCOUNT_PERCENTAGE";
  const countsArticles =
    hasQuantity && (isPercentage || card.__typename === "SubventionFixedPriceDomain");
  // From 0 to 1. Nothing may be left of what the person hasn't used: some budgets are shared.
  const consumption = countsArticles
    ? (quantityRemaining ? quantityConsumed : quantityTotal) / quantityTotal
    : amountTotal
      ? amounts.amountConsumed / amountTotal
      : 0;
  const isUsable = isActive && consumption < 1;

  return {
    ...amounts,
    iconUrl: card.icon?.file.url || TwistedStar,
    isActive,
    hasQuantity,
    consumption,
    showsCatalog:
      isUsable &&
      spendingModes.includes("APP") &&
      (!isPercentage || !hasQuantity || quantityRemaining > 0),
    showsReimbursement:
      isUsable && spendingModes.includes("REIMBURSEMENT") && remainingReimbursementRequests !== 0,
    priceValue:
      card.__typename === "SubventionFixedPriceDomain" ? card.discountFixedPriceValue : undefined,
  };
};

export type SubventionCardDisplay = ReturnType<typeof useUserSubventionCardDisplay>;
