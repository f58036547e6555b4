import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import { endOfParisDay, parisDay } from "../../parisDay";
import { createRandom, type Random } from "../../random";
import { chooseGrantees } from "../grantees";
import { amountTotalOf, budgetConsumedOf, grantId, quantityTotalOf } from "../grants";
import type { AllowanceRecord, GrantedRecord } from "../records";
import { isInForce } from "../state";
import { allowanceIdeas, type AllowanceIdea } from "./ideas";
import { seedAllowanceSchemas } from "./schemas";

const day = 24 * 60 * 60 * 1000;

/** The fields of its kind. */
const formOf = ({ form }: AllowanceIdea) => {
  const reimbursement = {
    reimbursementPercentOfAmount: null,
    canChooseCustomReimbursementPercentOfAmount: null,
    nbReimbursementRequestByUser: null,
  };
  if ("fund" in form)
    return {
      __typename: "SubventionFund" as const,
      type: "FUND" as const,
      amountByGrantee: form.fund,
      ...reimbursement,
      reimbursementPercentOfAmount: form.percent ?? null,
      canChooseCustomReimbursementPercentOfAmount: form.percent ? (form.asksLess ?? false) : null,
      nbReimbursementRequestByUser: form.requests ?? null,
    };
  if ("off" in form)
    return {
      __typename: "SubventionDiscountAmount" as const,
      type: "DISCOUNT_AMOUNT" as const,
      amountDiscounted: form.off,
      productQuantity: form.articles,
    };
  if ("percent" in form)
    return {
      __typename: "SubventionDiscountPercentage" as const,
      type: "DISCOUNT_PERCENTAGE" as const,
      percentageDiscounted: form.percent,
      maxAmountDiscountedByGrantee: form.budget,
      maxAmountDiscountedPerArticle: form.perArticle ?? null,
      productQuantity: form.articles ?? null,
    };
  if ("price" in form)
    return {
      __typename: "SubventionFixedPrice" as const,
      type: "FIXED_PRICE" as const,
      priceValue: form.price,
      maxInitialOfferPrice: form.upTo ?? null,
      maxBudget: form.maxBudget,
      productQuantity: form.articles,
    };
  return {
    __typename: "SubventionDraft" as const,
    type: null,
    amountByGrantee: null,
    amountDiscounted: null,
    percentageDiscounted: null,
    maxAmountDiscountedByGrantee: null,
    maxAmountDiscountedPerArticle: null,
    priceValue: null,
    maxInitialOfferPrice: null,
    maxBudget: null,
    productQuantity: null,
    ...reimbursement,
  };
};

/** What colleagues have used: whole articles, or an amount within their share. */
const consumption = (allowance: GrantedRecord, used: number, { next }: Random) => {
  const share = next() < used ? next() : 0;
  const quantity = Math.floor((quantityTotalOf(allowance, 1) ?? 3) * share);
  if (allowance.__typename === "SubventionDiscountAmount")
    return { quantity, amount: quantity * allowance.amountDiscounted };
  if (allowance.__typename === "SubventionFixedPrice") return { quantity, amount: quantity * 600 };
  const amount = Math.floor((amountTotalOf(allowance, 1) ?? 0) * share);
  return { quantity: amount > 0 ? Math.max(quantity, 1) : 0, amount };
};

const seedGrants = (
  { db, now }: { db: Database; now: Date },
  allowance: GrantedRecord,
  used: number,
  random: Random,
) => {
  for (const user of db.users.where(({ companyId }) => companyId === allowance.companyId)) {
    // The demo accounts have used what their own orders tell, and nothing else.
    const { amount, quantity } = user.email.endsWith("@demo.example")
      ? { amount: 0, quantity: 0 }
      : consumption(allowance, used, random);
    db.subventionGrants.insert({
      __typename: "SubventionGrant",
      id: grantId(allowance.id, user.id),
      subventionId: allowance.id,
      userId: user.id,
      granteeIds: [user.id],
      amountConsumed: amount,
      quantityConsumed: quantity,
      isAnnounced: isInForce(allowance, now),
    });
  }
};

/** Allowances of every kind and in every state, given to everybody in their company. */
export const seedAllowances = (db: Database, now: Date): void => {
  const random = createRandom(6120);
  const createdAt = new Date(now.getTime() - 300 * day).toISOString();
  const schemas = seedAllowanceSchemas(db, createdAt);
  const inDays = (days: number) => new Date(now.getTime() + days * day);

  for (const idea of allowanceIdeas) {
    const [from, to] = idea.days;
    const state = idea.state ?? "PUBLISHED";
    const id = stableId(`allowance ${idea.companyId} ${idea.name}`);
    if (state !== "DRAFT")
      db.audiences.insert({
        __typename: "CohortUser",
        id,
        companyId: idea.companyId,
        // The companies below have allowances of their own.
        query: {
          companyMembership: {
            company: { id: { in: [idea.companyId] } },
            state: { exclude: ["DEACTIVATED"] },
          },
        },
        metadata: { selectionMode: "FILTER" },
      });
    const allowance: AllowanceRecord = db.subventions.insert({
      ...formOf(idea),
      id,
      companyId: idea.companyId,
      name: idea.name,
      isCustom: !idea.schema,
      schemaId: schemas.get(idea.schema ?? "")?.id ?? null,
      state,
      spendingModes: state === "DRAFT" ? [] : (idea.modes ?? ["APP"]),
      recurrence: idea.recurrence ?? "NONE",
      createdAt: inDays(Math.min(from, 0) - 8).toISOString(),
      startsAt: state === "DRAFT" ? null : inDays(from).toISOString(),
      endsAt: state === "DRAFT" ? null : endOfParisDay(parisDay(inDays(to))),
      detail: idea.detail ?? null,
      reimbursementPolicy: idea.policy ?? null,
      onlyCategories: (idea.categories ?? []).flatMap(
        (key) => db.categories.get(stableId(`category ${key}`)) ?? [],
      ),
      onlyCampaigns: db.campaigns.where(({ brand }) => idea.brands?.includes(brand.name) ?? false),
      audienceId: state === "DRAFT" ? null : id,
      granteesTypes: state === "DRAFT" ? null : ["USER"],
      granteesFrozenAt: null,
      duplicatedFrom: null,
    });
    const isOpen = state === "PUBLISHED" || state === "ABORTED";
    if (isOpen && allowance.__typename !== "SubventionDraft")
      seedGrants({ db, now }, allowance, idea.used ?? 0.45, random);
    else chooseGrantees({ db, now: () => now }, allowance);
    // Enough for one more article, and not for two.
    if (allowance.__typename === "SubventionFixedPrice")
      allowance.maxBudget ??= budgetConsumedOf(db, allowance) + 2500;
  }
};
