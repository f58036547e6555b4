/*
 * Fills the invoices at the start: first those that the ledger supports, for each company, then
 * invented ones for the demo company's earlier months. The second step reads what the first has
 * inserted to learn where to stop, so their order matters, and companies must be seeded before
 * either. It uses issueInvoices directly, which sends no notifications.
 */
import type { Database } from "../../database";
import type { Uploads } from "../../files/uploads";
import { demoCompanyId } from "../../people/companies";
import { createRandom } from "../../random";
import { issueInvoices } from "./issue";
import { keepPaper, periodStartOf } from "./paper";

const months = 27;
/** Months ago in which nobody used an allowance. */
const quiet = new Set([16, 17]);
/** Allowances of former years. */
const names = ["Chèque culture", "Sport pour tous", "Départ en vacances"];

/**
 * What companies were billed, month by month: what the ledger tells, and for the demo company invoices
 * from before it begins.
 */
export const seedAllowanceInvoices = (db: Database, now: Date, uploads: Uploads): void => {
  for (const company of db.companies.all()) issueInvoices({ db, now: () => now, uploads }, company);

  const company = db.companies.get(demoCompanyId);
  if (!company) throw new Error("The companies come first");
  // Sorted, so that known[0] is the earliest month billed from the ledger, or undefined when there
  // is none.
  const known = db.subventionInvoices
    .where(({ companyId }) => companyId === company.id)
    .map(({ periodStart }) => periodStart)
    .toSorted();
  // A fixed seed repeats the same draws on each run. A skipped month draws nothing, so changing
  // which months are skipped shifts the names and amounts of those after it.
  const random = createRandom(1224);
  for (let ago = 1; ago <= months; ago += 1) {
    // The 15th exists in each month, so stepping back never spills into another one. A negative
    // month rolls into the year before: in January 2025, one month ago is month -1, which is
    // December 2024.
    const month = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - ago, 15))
      .toISOString()
      .slice(0, 7);
    const periodStart = periodStartOf(month);
    if (quiet.has(ago) || (known[0] && periodStart >= known[0])) continue;
    // Two subsidies of one month are sometimes billed apart.
    const parts = ago % 6 === 2 ? 2 : 1;
    for (let number = 1; number <= parts; number += 1) {
      const name = random.pick(names);
      const amount = random.between(90_000, 640_000);
      const paper = { company, month, number };
      const invoice = keepPaper(uploads, { ...paper, lines: [{ name, amount }] });
      // Months 7, 14 and 21 get back a twentieth, as a negative amount: 100,000 cents billed gives
      // -5,000.
      const refunded = ago % 7 === 0 ? -Math.round(amount / 20) : 0;
      // A function, so that a credit note is drawn and kept only for invoices that have a refund.
      const refund = () => ({
        __typename: "SubventionInvoiceRefund" as const,
        id: `refund-${invoice.id}`,
        periodStart,
        amount: refunded,
        creditNote: {
          __typename: "CreditNote" as const,
          ...keepPaper(uploads, {
            ...paper,
            lines: [{ name, amount: refunded }],
            corrects: invoice.identifier,
          }),
        },
      });
      db.subventionInvoices.insert({
        __typename: "SubventionInvoice",
        id: `allowance-${invoice.id}`,
        companyId: company.id,
        periodStart,
        amount,
        invoice: { __typename: "Invoice", ...invoice },
        refunds: refunded ? [refund()] : [],
      });
    }
  }
};
