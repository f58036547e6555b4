import type { Database } from "../database";
import type { AllowanceRecord } from "./records";

/** How many of each kind have a share of an allowance. */
export const countGrantees = (db: Database, { id }: AllowanceRecord) => {
  const counts = { users: 0, partners: 0, children: 0 };
  for (const { userId, granteeIds } of db.subventionGrants.by("subventionId", id))
    for (const granteeId of granteeIds) {
      if (granteeId === userId) counts.users += 1;
      else if (db.beneficiaries.get(granteeId)?.relationship === "PARTNER") counts.partners += 1;
      else counts.children += 1;
    }
  return counts;
};

/** How many orders an allowance has paid a part of. */
export const countTransactions = (db: Database, { id }: AllowanceRecord): number =>
  db.orders.where(({ shares }) => shares.some(({ subventionId }) => subventionId === id)).length;
