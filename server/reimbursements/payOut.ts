import type { Desk } from "../decisions";
import { canBePaid } from "../wallet/canBePaid";
import type { ReimbursementRecord } from "./records";

const transferStarts = 3000;
const transferTakes = 6000;

const payOut = (desk: Desk, request: ReimbursementRecord): void => {
  desk.later(transferStarts, () => {
    // Several things can have asked for it, and the account can have gone since.
    if (request.status !== "APPROVED" || !canBePaid(desk.db, request.userId)) return;
    request.status = "PAY_OUT_CREATED";
    desk.later(transferTakes, () => {
      request.status = "PAY_OUT_SUCCEEDED";
      request.payOuts.push({
        __typename: "MangopayBankwirePayOut",
        id: `pay-out-${request.id}`,
        status: "SUCCEEDED",
        createdAt: desk.now().toISOString(),
      });
    });
  });
};

/** Pays what has been waiting for a person's bank account or identity. */
export const payOutApproved = (desk: Desk, userId: string): void => {
  for (const request of desk.db.reimbursementRequests.where(
    ({ userId: owner, status }) => owner === userId && status === "APPROVED",
  ))
    payOut(desk, request);
};
