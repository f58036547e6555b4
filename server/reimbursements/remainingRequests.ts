import type { AllowanceRecord } from "../allowances/records";
import type { Database } from "../database";

/** How often a person may still claim on an allowance; null for no limit. Refused claims are free. */
export const remainingRequests = (
  db: Database,
  allowance: AllowanceRecord,
  userId: string,
): number | null => {
  if (!("nbReimbursementRequestByUser" in allowance)) return null;
  const allowed = allowance.nbReimbursementRequestByUser;
  if (allowed === null) return null;
  const made = db.reimbursementRequests.where(
    (request) =>
      request.userId === userId &&
      request.subventionId === allowance.id &&
      request.status !== "CANCELLED" &&
      request.status !== "REJECTED",
  );
  return Math.max(allowed - made.length, 0);
};
