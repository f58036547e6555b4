import { percentOf } from "../../../core/money/percentOf";

/**
 * The most that is paid back of an expense, in whole cents, when more was asked for. Without a
 * percentage it is the whole of it.
 */
export const capReimbursement = (
  reimbursementAmount: number,
  totalAmount: number,
  percent: number | null | undefined,
): number => Math.min(reimbursementAmount, percentOf(totalAmount, percent || 100));
