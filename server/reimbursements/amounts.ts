import { percentOf } from "../../core/money/percentOf";
import type { FundRecord } from "../allowances/records";

export interface Amounts {
  /** In cents: what the invoice says. */
  totalAmount: number;
  /** In cents: what is paid back of it. */
  reimbursementAmount: number;
}

/** The first rule that each wrong amount breaks, on an allowance of which `left` cents are left. */
export const brokenAmountRules = (
  { totalAmount, reimbursementAmount }: Amounts,
  { reimbursementPercentOfAmount }: FundRecord,
  left: number,
) => {
  const most = Math.min(left, percentOf(totalAmount, reimbursementPercentOfAmount || 100));
  return {
    totalAmount: totalAmount < 1 ? "min" : null,
    reimbursementAmount:
      reimbursementAmount < 1 ? "min" : reimbursementAmount > most ? "max" : null,
  };
};

/** The form in which `validationError` takes them. */
export const onlyBroken = (rules: Record<string, string | null>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(rules).flatMap(([field, rule]) => (rule ? [[field, rule]] : [])),
  );
