/*
 * Converts allowances between the draft, which has room for the amounts of every kind, and the
 * confirmed record, which holds those of its own kind alone. Going back to a draft keeps what was
 * chosen and fills the rest with nulls, so a change of kind can start from there. Neither
 * direction validates or stores anything.
 */
import type {
  AllowanceBase,
  AllowanceDraftRecord,
  AllowanceRecord,
  GrantedRecord,
} from "./records";

/**
 * Spread first in toDraft, so each field exists and anything already chosen overrides it. The
 * empty lists are shared by all drafts that start from here: replace them, never push into them.
 */
const nothingChosen = {
  type: null,
  schemaId: null,
  spendingModes: [],
  recurrence: "NONE" as const,
  startsAt: null,
  endsAt: null,
  detail: null,
  reimbursementPolicy: null,
  onlyCategories: [],
  onlyCampaigns: [],
  audienceId: null,
  granteesTypes: null,
  granteesFrozenAt: null,
  duplicatedFrom: null,
  amountByGrantee: null,
  amountDiscounted: null,
  percentageDiscounted: null,
  maxAmountDiscountedByGrantee: null,
  maxAmountDiscountedPerArticle: null,
  priceValue: null,
  maxInitialOfferPrice: null,
  maxBudget: null,
  productQuantity: null,
  reimbursementPercentOfAmount: null,
  canChooseCustomReimbursementPercentOfAmount: null,
  nbReimbursementRequestByUser: null,
};

type Beginning = Pick<AllowanceRecord, "companyId" | "createdAt" | "id" | "isCustom" | "name">;

/** An allowance as it can be worked on, with everything that has been chosen of it. */
export const toDraft = (allowance: AllowanceRecord | Beginning): AllowanceDraftRecord => ({
  ...nothingChosen,
  ...allowance,
  __typename: "SubventionDraft",
  state: "DRAFT",
});

/**
 * Written out field by field, since spreading the draft would carry the amounts of other kinds
 * along. A new common field has to be added here, or it is lost on confirming.
 */
const baseOf = (draft: AllowanceDraftRecord): Omit<AllowanceBase, "__typename"> => ({
  id: draft.id,
  companyId: draft.companyId,
  name: draft.name,
  isCustom: draft.isCustom,
  schemaId: draft.schemaId,
  state: "CONFIRMED",
  spendingModes: draft.spendingModes,
  recurrence: draft.recurrence,
  createdAt: draft.createdAt,
  startsAt: draft.startsAt,
  endsAt: draft.endsAt,
  detail: draft.detail,
  reimbursementPolicy: draft.reimbursementPolicy,
  onlyCategories: draft.onlyCategories,
  onlyCampaigns: draft.onlyCampaigns,
  audienceId: draft.audienceId,
  granteesTypes: draft.granteesTypes,
  granteesFrozenAt: draft.granteesFrozenAt,
  duplicatedFrom: draft.duplicatedFrom,
});

/** The kind that a draft has become, with the amounts of that kind alone. */
export const toConfirmed = (draft: AllowanceDraftRecord): GrantedRecord => {
  // The state is CONFIRMED at first; updateAllowance sets it back to DRAFT on the result.
  const base = baseOf(draft);
  const { productQuantity, maxInitialOfferPrice, maxBudget } = draft;
  // A fund turned into a fixed price loses its amountByGrantee here, because that case doesn't
  // copy it.
  switch (draft.type) {
    // The fallbacks to 0 satisfy the types: callers run checkConfirm first, which refuses these
    // amounts when null.
    case "DISCOUNT_AMOUNT":
      return {
        ...base,
        __typename: "SubventionDiscountAmount",
        type: draft.type,
        amountDiscounted: draft.amountDiscounted ?? 0,
        productQuantity: productQuantity ?? 0,
      };
    // The limits and the quantity may stay null here, which keeps "not set" apart from 0.
    case "DISCOUNT_PERCENTAGE":
      return {
        ...base,
        __typename: "SubventionDiscountPercentage",
        type: draft.type,
        percentageDiscounted: draft.percentageDiscounted ?? 0,
        maxAmountDiscountedByGrantee: draft.maxAmountDiscountedByGrantee,
        maxAmountDiscountedPerArticle: draft.maxAmountDiscountedPerArticle,
        productQuantity,
      };
    case "FIXED_PRICE":
      return {
        ...base,
        __typename: "SubventionFixedPrice",
        type: draft.type,
        priceValue: draft.priceValue ?? 0,
        maxInitialOfferPrice,
        maxBudget,
        productQuantity,
      };
    // Also catches a draft without a type, which would become a fund; checkConfirm has to refuse
    // it beforehand.
    default:
      return {
        ...base,
        __typename: "SubventionFund",
        type: "FUND",
        amountByGrantee: draft.amountByGrantee ?? 0,
        reimbursementPercentOfAmount: draft.reimbursementPercentOfAmount,
        canChooseCustomReimbursementPercentOfAmount:
          draft.canChooseCustomReimbursementPercentOfAmount,
        nbReimbursementRequestByUser: draft.nbReimbursementRequestByUser,
      };
  }
};
