import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { decideReimbursement } from "./decide";
import { reimbursementResolvers } from "./resolvers";
import { seedReimbursements } from "./seed/seed";

/** Reimbursement requests, their proofs and payouts. */
export const reimbursements: Domain = {
  resolvers: [reimbursementResolvers],
  owners: {
    subventionReimbursementRequestId: ofCompany((db, id) => db.reimbursementRequests.get(id)),
  },
  rules: { SubventionReimbursementRequest: { default: "self", fields: {} } },
  decide: decideReimbursement,
  seed: seedReimbursements,
};
