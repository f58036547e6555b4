import type { Domain } from "../domain";
import { listOf, type ListArgs } from "../query/list";
import { seedAllowanceInvoices } from "./invoices/seed";
import { mailedExports } from "./routes";

/** Dashboards, mailed exports and invoices. */
export const reports: Domain = {
  resolvers: [
    {
      Company: {
        subventionInvoicePagination: ({ id }: { id: string }, args: ListArgs, { db }) =>
          listOf(
            db.subventionInvoices
              .where(({ companyId }) => companyId === id)
              .toSorted((a, b) => b.periodStart.localeCompare(a.periodStart)),
            args,
          ),
      },
    },
  ],
  rules: { SubventionInvoice: { default: "admin", fields: {} } },
  routes: { "/export/async": mailedExports },
  seed: seedAllowanceInvoices,
};
