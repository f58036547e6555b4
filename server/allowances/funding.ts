import type { Database } from "../database";
import { budgetTotalOf } from "./grants";
import type { AllowanceRecord } from "./records";

/** What a company's wallet must hold: a part of each budget, in percent, and an amount in any case. */
export const thresholds = {
  thresholdForDiscounts: 15,
  thresholdForFunds: 50,
  thresholdBudgetForSubventions: 0,
};

export const balanceOf = (db: Database, companyId: string): number =>
  db.companyBalances.get(companyId)?.amount ?? 0;

/** Whether its company's wallet holds enough for an allowance to begin. */
export const isFunded = (db: Database, allowance: AllowanceRecord): boolean => {
  const { thresholdForDiscounts, thresholdForFunds, thresholdBudgetForSubventions } = thresholds;
  const percent = allowance.type === "FUND" ? thresholdForFunds : thresholdForDiscounts;
  const provision = ((budgetTotalOf(db, allowance) ?? 0) * percent) / 100;
  return balanceOf(db, allowance.companyId) >= thresholdBudgetForSubventions + provision;
};
