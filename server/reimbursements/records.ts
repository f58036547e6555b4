import type { SubventionReimbursementRequestStatus } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

interface PayOutRecord extends Entity {
  __typename: "MangopayBankwirePayOut";
  status: "CREATED" | "FAILED" | "SUCCEEDED";
  createdAt: string;
}

/** An employee's claim on a fund. Amounts in cents. */
export interface ReimbursementRecord extends Entity {
  __typename: "SubventionReimbursementRequest";
  /** The company that pays: its administrators decide. */
  companyId: string;
  userId: string;
  subventionId: string;
  status: SubventionReimbursementRequestStatus;
  createdAt: string;
  /** When an administrator decided. */
  processedAt: string | null;
  customMerchant: string;
  description: string | null;
  /** A calendar day. */
  invoiceDate: string;
  totalAmount: number;
  reimbursementAmount: number;
  /** What the administrator said with the decision. */
  comment: string | null;
  /** Files, in the order in which they were given. */
  proofIds: string[];
  payOuts: PayOutRecord[];
}
