/*
 * Creates the tables for visits, running exports and invoices, with new collections on each call,
 * so that two databases share no rows.
 */
import { Collection } from "../collection";
import type { AllowanceInvoiceRecord } from "./invoices/records";
import type { CampaignVisitRecord, RunningExportRecord } from "./records";

export const createReportsTables = () => ({
  campaignVisits: new Collection<CampaignVisitRecord>(),
  runningExports: new Collection<RunningExportRecord>(),
  subventionInvoices: new Collection<AllowanceInvoiceRecord>(),
});
