/*
 * Runs fundingCheck on plain amounts in cents and pins its answers for a new allowance and for the
 * running ones.
 */
import { expect, test } from "vitest";
import { fundingCheck, type FundingAmounts } from "./fundingCheck";

// With 899 held, a FUND of 2000 needs 50 %, so 1000: the gap of 101 is raised to 200. A discount
// needs 15 %, so 300: 299 lacks 1, which is raised to 100.
test.each<[FundingAmounts, number, "DISCOUNT_AMOUNT" | "FUND", number | undefined]>([
  [{ balance: 400 }, 2000, "FUND", 600],
  [{ balance: 1000 }, 2000, "FUND", undefined],
  [{ balance: 999 }, 2000, "FUND", 100],
  [{ balance: 899 }, 2000, "FUND", 200],
  [{ balance: 299 }, 2000, "DISCOUNT_AMOUNT", 100],
  [{ balance: 0, thresholdForFunds: 0 }, 2000, "FUND", undefined],
  [{ balance: 5000, thresholdBudgetForSubventions: 5000 }, 0, "FUND", undefined],
])("%j before an amount of %i cents (%s) lacks %s", (amounts, amount, type, lacking) => {
  const { recommendedFund, hasEnoughFundForNewSubvention } = fundingCheck(amounts, amount, type);
  expect(recommendedFund).toBe(lacking);
  expect(hasEnoughFundForNewSubvention).toBe(lacking === undefined);
});

test("running allowances need more than the amount that always stays", () => {
  const amounts = { balance: 5000, thresholdBudgetForSubventions: 5000 };
  // Equality fails here, while it is enough for a new allowance.
  expect(fundingCheck(amounts, 0).hasEnoughFundForCurrentSubs).toBe(false);
  expect(fundingCheck({ ...amounts, balance: 5001 }, 0).hasEnoughFundForCurrentSubs).toBe(true);
});
