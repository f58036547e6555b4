import { amountLeft, grantsOf } from "../allowances/grants";
import { spend } from "../allowances/spend";
import type { Decide, Decision, Desk } from "../decisions";
import { ApiError } from "../errors";
import { notify } from "../notifications/notify";
import { payOutApproved } from "./payOut";
import type { ReimbursementRecord } from "./records";

export const checkWaiting = ({ status }: ReimbursementRecord): void => {
  if (status !== "WAITING_FOR_APPROVAL")
    throw new ApiError(
      "subvention-reimbursement-request/already-processed",
      "The request no longer waits for approval",
    );
};

/** Writes a decision down. Only from here on does the request lower its allowance. */
export const settle = (
  { db, now }: Pick<Desk, "db" | "now">,
  request: ReimbursementRecord,
  { accept, reason }: Decision,
): void => {
  checkWaiting(request);
  const { subventionId, userId, reimbursementAmount: amount } = request;
  if (accept) {
    const user = db.users.get(userId) ?? null;
    const granted = grantsOf(db, user).find(({ allowance }) => allowance.id === subventionId);
    if (!granted || amountLeft(granted) < amount)
      throw new ApiError(
        "subvention/total-budget-exceeded",
        "More than what is left to the person",
      );
    spend(db, userId, { subventionId, amount, quantity: 0 });
  }
  request.status = accept ? "APPROVED" : "REJECTED";
  request.processedAt = now().toISOString();
  request.rejectedReason = accept ? null : (reason ?? null);
  request.comment = accept ? (reason ?? null) : null;
};

export const decideReimbursement: Decide = (desk, id, decision) => {
  const request = desk.db.reimbursementRequests.get(id);
  if (!request) return false;
  settle(desk, request, decision);
  notify(desk, request.userId, {
    type: decision.accept ? "REIMBURSEMENT_REQUEST_ACCEPTED" : "REIMBURSEMENT_REQUEST_REJECTED",
    targetId: id,
    authorId: request.companyId,
  });
  payOutApproved(desk, request.userId);
  return true;
};
