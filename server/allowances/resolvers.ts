import { localText } from "../catalog/resolvers/text";
import { listCategories } from "../catalog/resolvers/categories";
import type { Context } from "../context";
import type { CompanyRecord, UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import { matches } from "../query/filter";
import { sortRows } from "../query/sort";
import type { Resolver, Resolvers } from "../resolvers";
import { remainingRequests } from "../reimbursements/remainingRequests";
import { toDomain } from "./toDomain";
import {
  amountLeft,
  amountTotalOf,
  budgetConsumedOf,
  budgetTotalOf,
  grantOf,
  grantsOf,
  isLeft,
  quantityTotalOf,
  type Granted,
} from "./grants";
import type { AllowanceRecord, AllowanceSchemaRecord } from "./records";
import { facetAttributesOf } from "./scope";
import { isInForce, stateOf } from "./state";

const viewerGrant = ({ id }: AllowanceRecord, { db, viewer }: Context) =>
  viewer ? grantOf(db, id, viewer.id) : undefined;

const allowanceFields: Record<string, Resolver> = {
  state: (allowance: AllowanceRecord, _args, { now }) => stateOf(allowance, now()),
  company: ({ companyId }: AllowanceRecord, _args, { db }) => db.companies.get(companyId),
  subventionSchema: ({ schemaId }: AllowanceRecord, _args, { db }) =>
    db.subventionSchemas.get(schemaId) ?? null,
  categories: ({ onlyCategories }: AllowanceRecord) => pageOf(onlyCategories),
  campaignPagination: ({ onlyCampaigns }: AllowanceRecord, args: ListArgs) =>
    pageOf(onlyCampaigns, args),
  facetAttributes: (allowance: AllowanceRecord) => facetAttributesOf(allowance),
  granteesCount: ({ id }: AllowanceRecord, _args, { db }) => ({
    users: db.subventionGrants.where(({ subventionId }) => subventionId === id).length,
    children: 0,
    partners: 0,
  }),
  budgetTotalBigInt: (allowance: AllowanceRecord, _args, { db }) => budgetTotalOf(db, allowance),
  budgetConsumedBigInt: (allowance: AllowanceRecord, _args, { db }) =>
    budgetConsumedOf(db, allowance),
};

const discountFields: Record<string, Resolver> = {
  ...allowanceFields,
  viewerQuantityTotal: (allowance: AllowanceRecord, _args, context) =>
    viewerGrant(allowance, context) ? quantityTotalOf(allowance) : null,
  viewerQuantityConsumed: (allowance: AllowanceRecord, _args, context) =>
    viewerGrant(allowance, context)?.quantityConsumed ?? null,
};

/** What counts in a person's wallet: a fixed price has no amount of its own. */
const walletOf = ({ db, now }: Context, user: UserRecord): Granted[] =>
  grantsOf(db, user).filter(
    ({ allowance }) => isInForce(allowance, now()) && amountTotalOf(allowance) !== null,
  );

export const allowanceResolvers: Resolvers = {
  Query: {
    subvention: (_source, { subventionId }: { subventionId: string }, { db }) =>
      db.subventions.get(subventionId) ?? null,
    subventionSchema: (_source, { subventionSchemaId }: { subventionSchemaId: string }, { db }) =>
      db.subventionSchemas.get(subventionSchemaId) ?? null,
    subventionSchemaPagination: (_source, _args, { db }) =>
      pageOf(db.subventionSchemas.where(({ parentId }) => parentId === null)),
  },

  SubventionDraft: allowanceFields,
  SubventionFund: allowanceFields,
  SubventionDiscountAmount: discountFields,
  SubventionFixedPrice: discountFields,
  SubventionDiscountPercentage: {
    ...discountFields,
    consumptionQuantity: (allowance: AllowanceRecord, _args, context) =>
      viewerGrant(allowance, context)?.quantityConsumed ?? null,
    viewerTotalBudget: (allowance: AllowanceRecord, _args, context) =>
      viewerGrant(allowance, context) ? amountTotalOf(allowance) : null,
    viewerConsumedBudget: (allowance: AllowanceRecord, _args, context) =>
      viewerGrant(allowance, context)?.amountConsumed ?? null,
  },

  SubventionSchema: {
    name: localText("name"),
    description: ({ description }: AllowanceSchemaRecord, _args, { language }) =>
      description?.[language] ?? null,
    legalNotice: ({ legalNotice }: AllowanceSchemaRecord, _args, { language }) =>
      legalNotice?.[language] ?? null,
    icon: ({ iconId }: AllowanceSchemaRecord, _args, { db }) => db.pictures.get(iconId) ?? null,
    categoriesPagination: ({ categories }: AllowanceSchemaRecord, args: ListArgs, context) =>
      listCategories(categories, args, context),
    childrenPagination: ({ id }: AllowanceSchemaRecord, _args, { db }) =>
      pageOf(db.subventionSchemas.where(({ parentId }) => parentId === id)),
  },

  Company: {
    subventionPagination: ({ id }: CompanyRecord, args: ListArgs, { db, now }) =>
      listOf(
        db.subventions.where(({ companyId }) => companyId === id),
        args,
        { state: (allowance) => stateOf(allowance, now()) },
      ),
  },

  User: {
    activeSubventionTotalAmount: (user: UserRecord, _args, context) => {
      const wallet = walletOf(context, user);
      return wallet.length === 0
        ? null
        : wallet.reduce((total, { allowance }) => total + (amountTotalOf(allowance) ?? 0), 0);
    },
    // Counted by what is left, so that the wallet never shows less than nothing.
    activeSubventionConsumedAmount: (user: UserRecord, _args, context) =>
      walletOf(context, user).reduce(
        (total, granted) => total + (amountTotalOf(granted.allowance) ?? 0) - amountLeft(granted),
        0,
      ),
    activeSubventionsWithAvailableAmount: (user: UserRecord, _args, { db, now }) =>
      grantsOf(db, user)
        .filter(
          (granted) =>
            granted.allowance.spendingModes.includes("APP") &&
            isInForce(granted.allowance, now()) &&
            isLeft(granted),
        )
        .map(({ allowance }) => allowance),
    subventions: (
      user: UserRecord,
      { filter, sorter }: { filter?: { states?: string[] | null } | null; sorter?: object[] },
      { db, now },
    ) => {
      const cards = grantsOf(db, user).map((granted) => toDomain(db, granted, now()));
      const states = filter?.states;
      return sortRows(states ? cards.filter(({ state }) => states.includes(state)) : cards, sorter);
    },
    subventionPagination: (
      user: UserRecord,
      { filter, ...page }: ListArgs & { filter?: { spendingMode?: string | null } | null },
      { db, now },
    ) => {
      const { spendingMode, ...rest } = filter ?? {};
      const edges = grantsOf(db, user).filter(
        ({ allowance }) =>
          (!spendingMode || allowance.spendingModes.some((mode) => mode === spendingMode)) &&
          matches(allowance, rest, { state: (row) => stateOf(row, now()) }),
      );
      const { totalCount, edges: shown } = listOf(edges, page);
      return {
        totalCount,
        edges: shown.map(({ cursor, node: { allowance, grant } }) => ({
          cursor,
          node: allowance,
          amountTotal: amountTotalOf(allowance),
          amountConsumed: grant.amountConsumed,
          quantityTotal: quantityTotalOf(allowance),
          quantityConsumed: grant.quantityConsumed,
          remainingReimbursementRequests: remainingRequests(db, allowance, user.id),
        })),
      };
    },
  },
};
