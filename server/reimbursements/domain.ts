import type { Domain } from "../domain";

/** Reimbursement requests, their proofs and payouts. */
export const reimbursements: Domain = {};
