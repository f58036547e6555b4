/*
 * Turns the ledger's movements into one invoice for each ended month in which a company used its
 * allowances, and tells its administrators of the new ones. Nothing here runs on a schedule:
 * billing happens when it is called, and it can be repeated because months that already have an
 * invoice are skipped. The invoices stored in the database are the only memory of what has been
 * billed.
 */
import type { Context } from "../../context";
import { notifyAdministrators } from "../../notifications/notifyAdministrators";
import { parisDay } from "../../parisDay";
import type { CompanyRecord } from "../../people/records";
import { groupBy } from "../../query/groupBy";
import { movementsOf } from "../ledger";
import { keepPaper, periodStartOf } from "./paper";
import type { AllowanceInvoiceRecord } from "./records";

const monthOf = (moment: Date | string) => parisDay(moment).slice(0, 7);

/** Bills a company for each month that has ended: what its people have used of each allowance. */
export const issueInvoices = (
  { db, now, uploads }: Pick<Context, "db" | "now" | "uploads">,
  company: CompanyRecord,
): AllowanceInvoiceRecord[] => {
  // Months are those of Paris and compare as text, which works because YYYY-MM is padded: on 2
  // March 2025 "2025-02" is billed and "2025-03" is not.
  const today = monthOf(now());
  const billed = new Set<string>();
  for (const { id, companyId, periodStart } of db.subventionInvoices.all()) {
    if (companyId !== company.id) continue;
    // The clock was moved back: that month goes on.
    if (monthOf(periodStart) >= today) db.subventionInvoices.remove(id);
    else billed.add(monthOf(periodStart));
  }
  // A month without movements forms no group, so it gets no invoice at all rather than one of
  // zero.
  const months = groupBy(movementsOf(db, company), ({ moment }) => monthOf(moment));
  return [...months]
    .filter(([month]) => month < today && !billed.has(month))
    .map(([month, movements]) => {
      const lines = [...groupBy(movements, ({ subventionId }) => subventionId)].map(
        ([id, used]) => ({
          name: db.subventions.get(id)?.name ?? "",
          amount: used.reduce((total, { amount }) => total + amount, 0),
        }),
      );
      // The number can stay 1 because a month is billed here at most once; the paper's id is built
      // from company, month and number.
      const invoice = keepPaper(uploads, { company, month, number: 1, lines });
      return db.subventionInvoices.insert({
        __typename: "SubventionInvoice",
        id: `allowance-${invoice.id}`,
        companyId: company.id,
        periodStart: periodStartOf(month),
        amount: lines.reduce((total, { amount }) => total + amount, 0),
        invoice: { __typename: "Invoice", ...invoice },
        refunds: [],
      });
    });
};

/** The same before a company's administrators read of its invoices, who are told of new ones. */
export const billMonths = (context: Context, company: CompanyRecord): void => {
  // Only invoices made by this very call come back, so calling again tells nobody twice.
  for (const { id } of issueInvoices(context, company))
    notifyAdministrators(context, company.id, { type: "SUBVENTION_INVOICE_CREATED", targetId: id });
};
