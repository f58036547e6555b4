import { Collection } from "../collection";
import type { AllowanceInvoiceRecord } from "./invoices/records";
import type { RunningExportRecord } from "./records";

export const createReportsTables = () => ({
  runningExports: new Collection<RunningExportRecord>(),
  subventionInvoices: new Collection<AllowanceInvoiceRecord>(),
});
