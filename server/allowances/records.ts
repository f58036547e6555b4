import type { CampaignRecord, CategoryRecord, LocalText } from "../catalog/records";
import type { Entity } from "../collection";

export type AllowanceType = "DISCOUNT_AMOUNT" | "DISCOUNT_PERCENTAGE" | "FIXED_PRICE" | "FUND";
export type AllowanceState =
  | "ABORTED"
  | "COMPLETED"
  | "CONFIRMED"
  | "DRAFT"
  | "PUBLISHED"
  | "READY";
export type SpendingMode = "APP" | "REFUND" | "REIMBURSEMENT";

/** A kind of allowance that the platform proposes. One with children is only their heading. */
export interface AllowanceSchemaRecord extends Entity {
  __typename: "SubventionSchema";
  parentId: string | null;
  name: LocalText;
  description: LocalText | null;
  iconId: string;
  type: AllowanceType[];
  spendingModes: SpendingMode[];
  detail: string | null;
  reimbursementPolicy: string | null;
  percentReimbursementNotice: string | null;
  legalNotice: LocalText | null;
  smartCardStatus: "AVAILABLE" | "UNAVAILABLE" | "UNDEFINED" | null;
  /** Empty for all. */
  categories: CategoryRecord[];
}

export type GranteeType = "CHILD" | "PARTNER" | "USER";

export interface AllowanceBase extends Entity {
  companyId: string;
  name: string;
  isCustom: boolean;
  schemaId: string | null;
  /** As it was last set: time alone publishes and completes it, see `stateOf`. */
  state: AllowanceState;
  spendingModes: SpendingMode[];
  recurrence: "MONTH" | "NONE" | "QUARTER" | "SEMESTER";
  createdAt: string;
  startsAt: string | null;
  endsAt: string | null;
  detail: string | null;
  reimbursementPolicy: string | null;
  /** Where it can be spent; when both are empty, wherever its schema says. */
  onlyCategories: CategoryRecord[];
  onlyCampaigns: CampaignRecord[];
  /** Whose people it is chosen among; without one, everybody's in the company. */
  audienceId: string | null;
  /** Null until chosen. */
  granteesTypes: GranteeType[] | null;
  granteesFrozenAt: string | null;
  duplicatedFrom: string | null;
}

interface Reimbursement {
  reimbursementPercentOfAmount: number | null;
  canChooseCustomReimbursementPercentOfAmount: boolean | null;
  nbReimbursementRequestByUser: number | null;
}

export interface FundRecord extends AllowanceBase, Reimbursement {
  __typename: "SubventionFund";
  type: "FUND";
  amountByGrantee: number;
}

interface DiscountAmountRecord extends AllowanceBase {
  __typename: "SubventionDiscountAmount";
  type: "DISCOUNT_AMOUNT";
  amountDiscounted: number;
  productQuantity: number;
}

interface DiscountPercentageRecord extends AllowanceBase {
  __typename: "SubventionDiscountPercentage";
  type: "DISCOUNT_PERCENTAGE";
  percentageDiscounted: number;
  maxAmountDiscountedByGrantee: number | null;
  maxAmountDiscountedPerArticle: number | null;
  productQuantity: number | null;
}

interface FixedPriceRecord extends AllowanceBase {
  __typename: "SubventionFixedPrice";
  type: "FIXED_PRICE";
  priceValue: number;
  maxInitialOfferPrice: number | null;
  /** What the company spends at most, over all grantees. */
  maxBudget: number | null;
  productQuantity: number | null;
}

/** One in the making: what has been chosen so far, of every kind. */
export interface AllowanceDraftRecord extends AllowanceBase, Reimbursement {
  __typename: "SubventionDraft";
  type: AllowanceType | null;
  amountByGrantee: number | null;
  amountDiscounted: number | null;
  percentageDiscounted: number | null;
  maxAmountDiscountedByGrantee: number | null;
  maxAmountDiscountedPerArticle: number | null;
  priceValue: number | null;
  maxInitialOfferPrice: number | null;
  maxBudget: number | null;
  productQuantity: number | null;
}

/** An allowance that lowers prices. */
export type DiscountRecord = DiscountAmountRecord | DiscountPercentageRecord | FixedPriceRecord;
export type GrantedRecord = DiscountRecord | FundRecord;
export type AllowanceRecord = AllowanceDraftRecord | GrantedRecord;

/** What an employee holds of an allowance, with what has been used of it. */
export interface GrantRecord extends Entity {
  __typename: "SubventionGrant";
  subventionId: string;
  userId: string;
  /** The person and those of their family who count: each adds one share. */
  granteeIds: string[];
  /** In cents: what the company has paid. */
  amountConsumed: number;
  /** Articles. */
  quantityConsumed: number;
  /** The person has heard of it. */
  isAnnounced: boolean;
}
