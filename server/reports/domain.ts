/*
 * Gathers what the reports need into one domain: resolvers, an admin rule for allowance invoices,
 * the export route, and seeding that runs reports before invoices.
 */
import type { Domain } from "../domain";
import { seedAllowanceInvoices } from "./invoices/seed";
import { reportResolvers } from "./resolvers";
import { mailedExports } from "./routes";
import { seedReports } from "./seed";

/** Dashboards, mailed exports and invoices. */
export const reports: Domain = {
  resolvers: [reportResolvers],
  rules: { SubventionInvoice: { default: "admin", fields: {} } },
  routes: { "/export/async": mailedExports },
  seed: (db, now, uploads) => {
    seedReports(db, now);
    seedAllowanceInvoices(db, now, uploads);
  },
};
