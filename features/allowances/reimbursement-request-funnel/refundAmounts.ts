import { percentOf } from "../../../core/money/percentOf";
import { isSubventionFund } from "../../../core/pricing/typeguards";
import type { FunnelAdvantageFragment } from "./ReimbursementRequestFunnel.generated";

type Amounts = Pick<FunnelAdvantageFragment, "amountConsumed" | "amountTotal">;

/** In cents, as all amounts here. */
export const remainingAmount = ({ amountTotal, amountConsumed }: Amounts): number =>
  (amountTotal ?? 0) - (amountConsumed ?? 0);

export const isExhausted = (advantage: Amounts): boolean => remainingAmount(advantage) <= 0;

export const mayRequest = (advantage: FunnelAdvantageFragment): boolean =>
  !isExhausted(advantage) && advantage.remainingReimbursementRequests !== 0;

/** What a request may claim on an allowance, and which part of the expense; null for all of it. */
export const refundLimits = (advantage: FunnelAdvantageFragment) => {
  const { node } = advantage;
  const isFund = isSubventionFund(node);
  return {
    amountLeft: isFund ? remainingAmount(advantage) : 0,
    percent: (isFund && node.reimbursementPercentOfAmount) || null,
    isEditable: isFund && Boolean(node.canChooseCustomReimbursementPercentOfAmount),
  };
};

export type RefundLimits = ReturnType<typeof refundLimits>;

/** The refund that a percentage gives, cut to whole cents; null without a readable total. */
export const computeRefund = (
  totalAmount: number | null,
  { amountLeft, percent }: Pick<RefundLimits, "amountLeft" | "percent">,
): number | null =>
  totalAmount === null || Number.isNaN(totalAmount)
    ? null
    : Math.min(amountLeft, totalAmount, percentOf(totalAmount, percent ?? 100));
