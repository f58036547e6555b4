import type { Database } from "../database";
import { grantOf } from "./grants";

export interface Spent {
  subventionId: string;
  /** In cents. */
  amount: number;
  /** Articles. */
  quantity: number;
}

/** Takes something out of a person's allowance and the company's deposit, or gives it back. */
export const spend = (db: Database, userId: string, spent: Spent, direction: 1 | -1 = 1): void => {
  const grant = grantOf(db, spent.subventionId, userId);
  if (grant) {
    grant.amountConsumed += direction * spent.amount;
    grant.quantityConsumed += direction * spent.quantity;
  }
  const balance = db.companyBalances.get(db.subventions.get(spent.subventionId)?.companyId);
  if (balance) balance.amount -= direction * spent.amount;
};
