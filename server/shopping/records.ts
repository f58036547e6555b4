import type { OfferRecord, ProductVariantRecord } from "../catalog/records";
import type { Entity } from "../collection";
import type { PricedCart } from "./priceCart";

/** Carts and orders are their person's alone: not even the company's administrators see them. */
interface Personal extends Entity {
  companyId: null;
  userId: string;
}

export interface CartRecord extends Personal {
  __typename: "Cart";
  createdAt: string;
  useSubventions: boolean;
  /** The funds that the person doesn't want to use here. */
  unusedFundIds: string[];
}

export interface ItemMetadata {
  /** A calendar day. */
  date?: string | null;
  /** HH:mm */
  time?: string | null;
  beneficiaries?: Beneficiary[] | null;
}

interface Beneficiary {
  firstName?: string | null;
  lastName?: string | null;
  birthdate?: string | null;
}

/** Something in a cart, at the price that was agreed when it was put there. */
export interface CartItemRecord extends Personal {
  __typename: "CartItem";
  cartId: string;
  variant: ProductVariantRecord;
  quantity: number;
  createdAt: string;
  /** Of one article, before any discount. */
  amount: number;
  /** Product discount of one article. */
  discountAmount: number;
  metadata: ItemMetadata;
  discountSubventionId: string | null;
}

export type OrderStatus =
  | "CANCELED"
  | "CREATED"
  | "DELIVERED_FULL"
  | "DELIVERED_PARTIAL"
  | "DRAFT"
  | "PROCESSING"
  | "REFUNDED_FULL"
  | "REFUNDED_PARTIAL";

/** What an allowance paid of an order, to be given back if it is cancelled. */
export interface AllowanceShare {
  subventionId: string;
  amount: number;
  quantity: number;
}

interface BillRecord extends Entity {
  identifier: string;
  createdAt: string;
  fileId: string;
}

export interface InvoiceRecord extends BillRecord {
  __typename: "Invoice";
}

export interface CreditNoteRecord extends BillRecord {
  __typename: "CreditNote";
}

/** A paid cart, under the cart's own id. */
export interface OrderRecord extends Personal {
  __typename: "Order";
  status: OrderStatus;
  createdAt: string;
  invoice: InvoiceRecord | null;
  creditNotes: CreditNoteRecord[];
  shares: AllowanceShare[];
  /** What was agreed when it was paid. */
  bill: Pick<PricedCart, "amounts" | "lines">;
}

export interface OrderItemRecord extends Personal {
  __typename: "OrderItem";
  orderId: string;
  createdAt: string;
  status: OrderStatus;
  quantity: number;
  /** Of one article, before any discount. */
  amount: number;
  discountAmount: number;
  currency: "EUR";
  comment: string | null;
  offer: OfferRecord;
  variant: ProductVariantRecord;
  metadata: ItemMetadata;
}

/** One delivered card or ticket. */
export interface ProductArticleRecord extends Personal {
  __typename: "ProductArticle";
  orderItemId: string;
  fileId: string | null;
  /** Where the partner shows it, when it is no file. */
  page: string | null;
  expiresAt: string | null;
  archivedAt: string | null;
}

/** How many were sold of a variant, or of a variant on one day. */
export interface SalesRecord extends Entity {
  __typename: "Sales";
  quantity: number;
}

/** A checkout that waits on the payment page, for the cart as it was then. */
export interface PaymentRecord extends Entity {
  __typename: "Payment";
  cartId: string;
  amount: number;
  /** The fingerprint of the cart as the person saw it; another one isn't paid. */
  agreed: string;
  language: "fr" | "en";
  origin: string;
}

/** What a company has deposited to pay its part of orders. */
export interface CompanyBalanceRecord extends Entity {
  __typename: "CompanyBalance";
  amount: number;
}
