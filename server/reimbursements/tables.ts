/*
 * Makes a new collection of reimbursement requests on each call.
 */
import { Collection } from "../collection";
import type { ReimbursementRecord } from "./records";

export const createReimbursementsTables = () => ({
  reimbursementRequests: new Collection<ReimbursementRecord>(),
});
