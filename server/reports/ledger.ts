/*
 * Lists what a company has paid through its allowances, from orders and reimbursement requests
 * alike, and writes it as a spreadsheet. movementsOf is the common source: the export narrows it
 * to a period and may sum it by month, while the invoices group it into months of their own. Both
 * therefore rest on the same rules for what counts as paid.
 */
import type { Context } from "../context";
import type { Database } from "../database";
import type { CompanyRecord } from "../people/records";
import { groupBy } from "../query/groupBy";
import type { Column } from "../spreadsheets/cells";
import { writeXlsx } from "../spreadsheets/writeXlsx";
import type { ExportPeriod } from "./period";
import { dayText, euros } from "./subventions";

interface Movement {
  moment: string;
  subventionId: string;
  kind: "Achat" | "Remboursement";
  /** In cents: what the company paid. */
  amount: number;
  /**
   * 1 for a single movement; in a summed row, how many movements went into it.
   */
  count: number;
}

/** A transfer that has failed is still owed: its money has left the wallet. */
const unpaid = new Set(["CANCELLED", "REJECTED", "WAITING_FOR_APPROVAL"]);

/** What the company has paid through its allowances, in the order of time. */
export const movementsOf = (db: Database, { id }: CompanyRecord): Movement[] => {
  // An order can draw on several allowances, and each share becomes a movement of its own: shares
  // of 1,000 and 500 cents give two rows, both dated when the order was made.
  const purchases = db.orders
    .where(({ status }) => status !== "CANCELED" && status !== "REFUNDED_FULL")
    .flatMap(({ createdAt, shares }) =>
      shares.map(({ subventionId, amount }) => ({
        moment: createdAt,
        subventionId,
        kind: "Achat" as const,
        amount,
        count: 1,
      })),
    );
  // Dated when it was processed, if that is known. A claim made in January and processed in
  // February thus belongs to February, in the export as on the invoice.
  const refunds = db.reimbursementRequests
    .where(({ status }) => !unpaid.has(status))
    .map(({ processedAt, createdAt, subventionId, reimbursementAmount }) => ({
      moment: processedAt ?? createdAt,
      subventionId,
      kind: "Remboursement" as const,
      amount: reimbursementAmount,
      count: 1,
    }));
  // The company is found through the allowance, not through the order or the claim. A movement
  // whose allowance is no longer in the database is left out.
  return [...purchases, ...refunds]
    .filter(({ subventionId }) => db.subventions.get(subventionId)?.companyId === id)
    .toSorted((a, b) => a.moment.localeCompare(b.moment));
};

/** One line for each month, allowance and kind. */
const aggregate = (movements: Movement[]): Movement[] =>
  [
    ...groupBy(movements, ({ moment, subventionId, kind }) =>
      [dayText(moment)?.slice(0, 7), subventionId, kind].join(" "),
    ).values(),
  ].flatMap((rows) => {
    // The first row lends its month, allowance and kind, which are the same throughout the group.
    // Purchases of 1,000, 2,500 and 500 cents become one row with an amount of 4,000 and a count
    // of 3.
    const [first] = rows;
    const amount = rows.reduce((total, row) => total + row.amount, 0);
    return first ? [{ ...first, amount, count: rows.length }] : [];
  });

export const writeLedger = (
  context: Context,
  company: CompanyRecord,
  { holds, isAggregated }: ExportPeriod,
): Promise<Buffer> => {
  // The period is applied before any summing, so a month that lies only partly within it shows the
  // sum of the days that do.
  const movements = movementsOf(context.db, company).filter(({ moment }) => holds(moment));
  const columns: Column<Movement>[] = [
    {
      title: isAggregated ? "Mois" : "Date",
      // "2025-03-14" stays whole for single movements and becomes "2025-03" for sums.
      value: ({ moment }) => dayText(moment)?.slice(0, isAggregated ? 7 : 10),
    },
    {
      title: "Subvention",
      value: ({ subventionId }) => context.db.subventions.get(subventionId)?.name,
    },
    { title: "Opération", value: ({ kind }) => kind },
    { title: "Nombre", value: ({ count }) => count },
    { title: "Montant (€)", value: ({ amount }) => euros(amount) },
  ];
  return writeXlsx(columns, isAggregated ? aggregate(movements) : movements);
};
