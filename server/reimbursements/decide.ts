/*
 * Decides waiting requests and sets their payment going. A decision passes through one synchronous
 * chain: the status is checked, an accepted amount is checked and spent, the outcome is written,
 * and only then are the person notified and transfers planned. Because nothing in that chain
 * awaits, two decisions on one request can't interleave, and the later one finds it already
 * processed.
 */
import { amountLeft, grantsOf } from "../allowances/grants";
import { spend } from "../allowances/spend";
import type { Decide, Decision, Desk } from "../decisions";
import { ApiError, validationError } from "../errors";
import { notify } from "../notifications/notify";
import { brokenAmountRules, onlyBroken, type Amounts } from "./amounts";
import { payOutApproved } from "./payOut";
import type { ReimbursementRecord } from "./records";

export interface ReimbursementDecision extends Decision {
  /** What the administrator read on the invoice, where the employee wrote something else. */
  amounts?: Amounts;
}

/**
 * Just what settling needs, so that the seed can pass a clock set to a past moment.
 */
type Clerk = Pick<Desk, "db" | "now">;

export const checkWaiting = ({ status }: ReimbursementRecord): void => {
  if (status !== "WAITING_FOR_APPROVAL")
    throw new ApiError(
      "subvention-reimbursement-request/already-processed",
      "The request no longer waits for approval",
    );
};

/** Takes the money out of the allowance and the company's wallet, or refuses without a trace. */
const grant = ({ db }: Clerk, request: ReimbursementRecord, amounts: Amounts) => {
  const { subventionId, userId, companyId } = request;
  const { reimbursementAmount: amount } = amounts;
  const user = db.users.get(userId) ?? null;
  const granted = grantsOf(db, user).find(({ allowance }) => allowance.id === subventionId);
  // What is left is read again, as other requests may have been accepted since this one was made.
  // Checking it ahead of the amount rules gives a shortage its own error code instead of a "max"
  // on the field.
  if (granted?.allowance.__typename !== "SubventionFund" || amountLeft(granted) < amount)
    throw new ApiError("subvention/total-budget-exceeded", "More than what is left to the person");
  const broken = onlyBroken(brokenAmountRules(amounts, granted.allowance, amountLeft(granted)));
  if (Object.keys(broken).length) throw validationError(broken);
  // A company without a balance counts as having 0. A balance equal to the amount is enough.
  if ((db.companyBalances.get(companyId)?.amount ?? 0) < amount)
    throw new ApiError("company/wallet-not-provisionned", "The company's wallet is too low");
  spend(db, userId, { subventionId, amount, quantity: 0 });
  // The approved amounts replace those the employee wrote, so the request shows what was really
  // spent.
  Object.assign(request, amounts);
};

/** Writes a decision down. Only from here on does the request lower its allowance. */
export const settle = (
  clerk: Clerk,
  request: ReimbursementRecord,
  { accept, reason, amounts }: ReimbursementDecision,
): void => {
  checkWaiting(request);
  const { totalAmount, reimbursementAmount } = amounts ?? request;
  // This throws before the status changes, so a request that can't be granted keeps waiting and
  // can be decided again.
  if (accept) grant(clerk, request, { totalAmount, reimbursementAmount });
  request.status = accept ? "APPROVED" : "REJECTED";
  request.processedAt = clerk.now().toISOString();
  request.comment = reason?.trim() || null;
};

/** The one way in which a request is decided: whoever comes second is refused. */
export const decideRequest = (
  desk: Desk,
  request: ReimbursementRecord,
  decision: ReimbursementDecision,
): ReimbursementRecord => {
  settle(desk, request, decision);
  notify(desk, request.userId, {
    type: decision.accept ? "REIMBURSEMENT_REQUEST_ACCEPTED" : "REIMBURSEMENT_REQUEST_REJECTED",
    targetId: request.id,
    authorId: request.companyId,
  });
  // Runs after a refusal too; it looks for approved requests of the person, not for this one in
  // particular.
  payOutApproved(desk, request.userId);
  return request;
};

/**
 * False means that no such request exists; a request that can't be decided throws instead.
 */
export const decideReimbursement: Decide = (desk, id, decision) => {
  const request = desk.db.reimbursementRequests.get(id);
  if (request) decideRequest(desk, request, decision);
  return Boolean(request);
};
