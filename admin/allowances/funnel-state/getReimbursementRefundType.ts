export interface ReimbursementOptions {
  reimbursementPercentOfAmount?: number | null;
  canChooseCustomReimbursementPercentOfAmount?: boolean | null;
  nbReimbursementRequestByUser?: number | null;
}

export type RefundType = "full" | "partial";

/** Whether a part of an invoice is paid back or all of it; nothing until that has been chosen. */
export const getReimbursementRefundType = ({
  reimbursementPercentOfAmount: percent,
  canChooseCustomReimbursementPercentOfAmount: canChoose,
  nbReimbursementRequestByUser: requests,
}: ReimbursementOptions): RefundType | undefined => {
  if (canChoose != null || percent != null) return "partial";
  return requests != null ? "full" : undefined;
};
