import type { Entity } from "../../collection";
import type { CreditNoteRecord, InvoiceRecord } from "../../shopping/records";

/** What a company is billed for its allowances in one month, in cents. */
export interface AllowanceInvoiceRecord extends Entity {
  __typename: "SubventionInvoice";
  companyId: string;
  periodStart: string;
  amount: number;
  invoice: InvoiceRecord;
  refunds: {
    __typename: "SubventionInvoiceRefund";
    id: string;
    periodStart: string;
    amount: number;
    creditNote: CreditNoteRecord;
  }[];
}
