/*
 * Adds up what allowances may cost and have consumed, overall and for each schema. The same
 * filtered rows feed the totals and the groups, so the groups' budgets add up to the overall one.
 */
import type { Database } from "../database";
import { groupBy } from "../query/groupBy";
import { budgetConsumedOf, budgetTotalOf } from "./grants";
import type { AllowanceRecord } from "./records";

/** How much of the allowances' budgets belongs to each of the platform's kinds; the largest first. */
export const budgetBySchema = (db: Database, allowances: AllowanceRecord[]) => {
  // A budget that is null counts as 0.
  const sum = (rows: AllowanceRecord[], read: typeof budgetTotalOf) =>
    rows.reduce((total, allowance) => total + (read(db, allowance) ?? 0), 0);
  // Allowances without a known schema drop out here, and so are missing from the totals too.
  const ofSchemas = allowances.filter(({ schemaId }) => db.subventionSchemas.get(schemaId));
  return {
    budgetTotalBigInt: sum(ofSchemas, budgetTotalOf),
    consumedTotalBigInt: sum(ofSchemas, budgetConsumedOf),
    subventionSchemas: [...groupBy(ofSchemas, ({ schemaId }) => schemaId)]
      .map(([schemaId, rows]) => ({
        subventionSchema: db.subventionSchemas.get(schemaId),
        budgetBigInt: sum(rows, budgetTotalOf),
        consumedBigInt: sum(rows, budgetConsumedOf),
      }))
      .toSorted((a, b) => b.budgetBigInt - a.budgetBigInt),
  };
};
