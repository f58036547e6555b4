/*
 * Carries an allowance through its life: it is created as a draft, updated, confirmed with dates
 * and amounts, then validated, after which its terms are fixed. Each step looks the record up,
 * refuses a wrong state or input with an error, and then stores the result. Drafts and confirmed
 * records are turned into each other by toDraft and toConfirmed, with checkConfirm run before
 * toConfirmed. Renaming and duplicating work in any state, deleting only until the allowance
 * starts.
 */
import { randomUUID } from "node:crypto";
import type {
  SubventionConfirmInput,
  SubventionCreateInput,
  SubventionUpdateInput,
} from "../../core/graphql/types.generated";
import type { Collection, Entity } from "../collection";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { forgetTraces } from "../forgetTraces";
import { changeAudience, keepAudience } from "../targeting/keepAudience";
import { checkConfirm } from "./checkConfirm";
import { toConfirmed, toDraft } from "./draft";
import { isFunded } from "./funding";
import { chooseGrantees, isFrozen, removeGrantees } from "./grantees";
import { planPublication } from "./planPublication";
import type { AllowanceDraftRecord, AllowanceRecord } from "./records";
import { stateOf } from "./state";

/** What reaches a record of the backend: moments have become text on their way. */
export type Received<Input> = {
  /**
   * Asks whether the field's type admits a Date: `Date | null` becomes text, null or undefined,
   * while `string | null` stays as it is.
   */
  [Field in keyof Input]: Date extends Input[Field] ? string | null | undefined : Input[Field];
};

const longestName = 40;

/**
 * Null, undefined and blanks all end up as empty text and are refused. The length is taken after
 * trimming, so 40 characters pass and 41 don't.
 */
const readName = (name: string | null | undefined): string => {
  const text = name?.trim() ?? "";
  if (text.length === 0) throw validationError({ name: "isNotEmpty" });
  if (text.length > longestName) throw validationError({ name: "maxLength" });
  return text;
};

const find = ({ db }: Context, id: string): AllowanceRecord => {
  const allowance = db.subventions.get(id);
  if (!allowance) throw new ApiError("subvention/not-found", "It has been deleted");
  return allowance;
};

/** One that can still be changed: nobody has been promised anything. */
const findOpen = (context: Context, id: string): AllowanceRecord => {
  // The stored state decides, not the one that stateOf derives from the clock: once validated, an
  // allowance stays closed to changes.
  const allowance = find(context, id);
  if (allowance.state !== "DRAFT" && allowance.state !== "CONFIRMED")
    throw new ApiError("subvention/already-validated", "Its grantees count on it as it is");
  return allowance;
};

/**
 * Turns ids into the records themselves. Null gives an empty list, and the first unknown id
 * refuses the whole input under the name of its field.
 */
const findAll = <Row extends Entity>(
  table: Collection<Row>,
  ids: string[] | null,
  field: string,
): Row[] =>
  (ids ?? []).map((id) => {
    const row = table.get(id);
    if (!row) throw validationError({ [field]: "exists" });
    return row;
  });

export const createAllowance = (
  context: Context,
  companyId: string,
  { name, isCustom }: SubventionCreateInput,
): AllowanceRecord => {
  const draft = toDraft({
    id: randomUUID(),
    companyId,
    name: readName(name),
    isCustom,
    createdAt: context.now().toISOString(),
  });
  return context.db.subventions.insert(draft);
};

/** The fields of a draft that an update names. */
const changesOf = (
  { db }: Context,
  input: Received<SubventionUpdateInput>,
): Partial<AllowanceDraftRecord> => {
  const { categoryIds, campaignIds, reimbursementOptions: options } = input;
  // An empty list of brands passes, since it limits nothing.
  if (input.brandIds?.length || input.cumulative)
    throw new ApiError("not-implemented", "Allowances are limited by categories and campaigns");
  if (input.subventionSchemaId && !db.subventionSchemas.get(input.subventionSchemaId))
    throw validationError({ subventionSchemaId: "exists" });
  const percent = options?.reimbursementPercentOfAmount;
  // Put as "not within 1 to 100" so that NaN is refused too; null means that no percentage is set.
  if (percent != null && !(percent >= 1 && percent <= 100))
    throw validationError({ reimbursementPercentOfAmount: "max" });
  // A missing number counts as 1 here and passes; 0 is refused.
  if ((options?.nbReimbursementRequestByUser ?? 1) < 1)
    throw validationError({ nbReimbursementRequestByUser: "min" });
  // Undefined means "not named" and adds no key, so the draft keeps its value; null mostly clears
  // it. For isCustom null changes nothing, and for the name it is refused. The reimbursement
  // options go together: naming one resets those left out to null.
  return {
    ...(input.name !== undefined && { name: readName(input.name) }),
    ...(input.isCustom != null && { isCustom: input.isCustom }),
    ...(input.subventionSchemaId !== undefined && { schemaId: input.subventionSchemaId }),
    ...(input.type !== undefined && { type: input.type }),
    ...(input.spendingModes !== undefined && { spendingModes: input.spendingModes ?? [] }),
    ...(categoryIds !== undefined && {
      onlyCategories: findAll(db.categories, categoryIds, "categoryIds"),
    }),
    ...(campaignIds !== undefined && {
      onlyCampaigns: findAll(db.campaigns, campaignIds, "campaignIds"),
    }),
    ...(input.detail !== undefined && { detail: input.detail }),
    ...(input.reimbursementPolicy !== undefined && {
      reimbursementPolicy: input.reimbursementPolicy,
    }),
    ...(options !== undefined && {
      reimbursementPercentOfAmount: percent ?? null,
      canChooseCustomReimbursementPercentOfAmount:
        options?.canChooseCustomReimbursementPercentOfAmount ?? null,
      nbReimbursementRequestByUser: options?.nbReimbursementRequestByUser ?? null,
    }),
    ...(input.startsAt !== undefined && { startsAt: input.startsAt }),
    ...(input.endsAt !== undefined && { endsAt: input.endsAt }),
    ...(input.recurrence !== undefined && { recurrence: input.recurrence ?? "NONE" }),
    ...(input.granteesTypes !== undefined && { granteesTypes: input.granteesTypes }),
    ...(input.granteesFrozenAt !== undefined && { granteesFrozenAt: input.granteesFrozenAt }),
  };
};

const storeAudience = (
  { db }: Context,
  { audienceId, companyId }: AllowanceRecord,
  input: Received<SubventionUpdateInput>,
): string | null => {
  // With neither a filter nor a selection mode in the input, the audience stays untouched.
  // Otherwise a first one is created, or the known one is changed in place under the same id.
  if (input.usersArgsFilter === undefined && !input.selectionMode) return audienceId;
  if (!audienceId) return keepAudience(db, companyId, input);
  changeAudience(db, audienceId, input);
  return audienceId;
};

/** A change takes the confirmation back. The budget stays, unless its dates are cleared. */
export const updateAllowance = (
  context: Context,
  id: string,
  input: Received<SubventionUpdateInput>,
): AllowanceRecord => {
  const known = findOpen(context, id);
  // The changes are spread last, so they win over what was chosen before.
  const draft = { ...toDraft(known), ...changesOf(context, input) };
  // Tells whether the allowance had been confirmed and still has a start. A confirmed fund that is
  // renamed stays a SubventionFund with its amount, but in state DRAFT; with its start cleared it
  // becomes a SubventionDraft.
  const hasBudget = known.__typename !== "SubventionDraft" && draft.startsAt !== null;
  if (hasBudget) checkConfirm(draft, context.now());
  // Last, so that a refusal leaves the audience as it was.
  draft.audienceId = storeAudience(context, known, input);
  const allowance = context.db.subventions.replace(
    hasBudget ? { ...toConfirmed(draft), state: "DRAFT" } : draft,
  );
  // Comes after the replacement, so that the grantees are chosen for the stored record with its
  // new audience.
  chooseGrantees(context, allowance);
  return allowance;
};

export const confirmAllowance = (
  context: Context,
  id: string,
  input: Received<SubventionConfirmInput>,
): AllowanceRecord => {
  const known = toDraft(findOpen(context, id));
  // Dates and amounts come from this input alone: one left out becomes null, even if an earlier
  // confirmation had set it.
  const draft: AllowanceDraftRecord = {
    ...known,
    startsAt: input.startsAt ?? null,
    endsAt: input.endsAt ?? null,
    amountByGrantee: input.amountByGrantee ?? null,
    amountDiscounted: input.amountDiscounted ?? null,
    productQuantity: input.productQuantity ?? null,
    percentageDiscounted: input.percentageDiscounted ?? null,
    maxAmountDiscountedByGrantee: input.maxAmountDiscountedByGrantee ?? null,
    maxAmountDiscountedPerArticle: input.maxAmountDiscountedPerArticle ?? null,
    priceValue: input.priceValue ?? null,
    maxBudget: input.maxBudget ?? null,
    maxInitialOfferPrice: input.maxInitialOfferPrice ?? null,
  };
  // Checked before the replacement, so a refusal leaves the stored record as it was.
  checkConfirm(draft, context.now());
  return context.db.subventions.replace(toConfirmed(draft));
};

/** Gives it to its grantees: from now on the company owes it. */
export const validateAllowance = (context: Context, id: string): AllowanceRecord => {
  const allowance = find(context, id);
  if (allowance.state !== "CONFIRMED")
    throw new ApiError("subvention/not-confirmed", "Only a confirmed allowance can be validated");
  // Checked again because time has passed: an allowance confirmed on Monday to start on Wednesday
  // is refused on Thursday.
  checkConfirm(toDraft(allowance), context.now());
  // A frozen list of grantees is kept; any other is renewed, ahead of the funding check, which
  // then sees the final grantees.
  if (!isFrozen(allowance, context.now())) chooseGrantees(context, allowance);
  // A refusal leaves the state at CONFIRMED, so validating can be tried again once the wallet is
  // filled.
  if (!isFunded(context.db, allowance))
    throw new ApiError("company/wallet-not-provisionned", "The company's wallet is too low");
  allowance.state = "READY";
  planPublication(context, allowance);
  return allowance;
};

/**
 * Uses find rather than findOpen, so a name can change even after validation.
 */
export const renameAllowance = (context: Context, id: string, name: string): AllowanceRecord =>
  context.db.subventions.update(find(context, id).id, { name: readName(name) });

/** A draft like another allowance: only its dates are still to be chosen. */
export const duplicateAllowance = (context: Context, id: string): AllowanceRecord => {
  const { db, now } = context;
  const model = find(context, id);
  // The copy gets an audience of its own, because updating changes an audience in place and
  // deleting removes it; a shared one would tie both allowances together.
  const audience = db.audiences.get(model.audienceId);
  const copy = db.subventions.insert({
    ...toDraft(model),
    id: randomUUID(),
    createdAt: now().toISOString(),
    startsAt: null,
    endsAt: null,
    granteesFrozenAt: null,
    duplicatedFrom: model.id,
    audienceId: audience
      ? keepAudience(db, model.companyId, {
          usersArgsFilter: audience.query,
          selectionMode: audience.metadata.selectionMode,
        })
      : null,
  });
  chooseGrantees(context, copy);
  return copy;
};

export const deleteAllowance = (context: Context, id: string): AllowanceRecord => {
  const { db, now } = context;
  const allowance = find(context, id);
  // Goes by the derived state: a record stored as READY no longer counts as such once it has
  // started.
  if (!["CONFIRMED", "DRAFT", "READY"].includes(stateOf(allowance, now())))
    throw new ApiError("subvention/already-started", "It is being used");
  // What hangs on the allowance goes first, the record itself last.
  removeGrantees(db, allowance);
  if (allowance.audienceId) db.audiences.remove(allowance.audienceId);
  forgetTraces(db, [id]);
  db.subventions.remove(id);
  return allowance;
};
