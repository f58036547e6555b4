import type { SubventionType } from "../../../core/graphql/types.generated";

/** In cents, percent for the thresholds; what the server leaves out has a usual value. */
export interface FundingAmounts {
  balance?: number | null | undefined;
  thresholdForFunds?: number | null | undefined;
  thresholdForDiscounts?: number | null | undefined;
  thresholdBudgetForSubventions?: number | null | undefined;
}

/** Whether the company's wallet holds the provision of an amount, and what it lacks otherwise. */
export const fundingCheck = (
  {
    balance,
    thresholdForFunds,
    thresholdForDiscounts,
    thresholdBudgetForSubventions,
  }: FundingAmounts,
  amountValue: number,
  type?: SubventionType | null,
) => {
  const held = balance ?? 0;
  const base = thresholdBudgetForSubventions ?? 0;
  const percent = type === "FUND" ? (thresholdForFunds ?? 50) : (thresholdForDiscounts ?? 15);
  const required = base + (amountValue * percent) / 100;
  const hasEnoughFundForNewSubvention = held >= required;
  return {
    hasEnoughFundForNewSubvention,
    hasEnoughFundForCurrentSubs: held > base,
    /** The gap, up to the next whole euro. */
    recommendedFund: hasEnoughFundForNewSubvention
      ? undefined
      : Math.ceil((required - held) / 100) * 100,
  };
};
