import { localText } from "../catalog/resolvers/text";
import { listCategories } from "../catalog/resolvers/categories";
import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import { matches } from "../query/filter";
import { sortRows } from "../query/sort";
import type { Resolver, Resolvers } from "../resolvers";
import { remainingRequests } from "../reimbursements/remainingRequests";
import { toDomain } from "./toDomain";
import {
  amountLeft,
  amountOf,
  budgetConsumedOf,
  budgetTotalOf,
  grantOf,
  grantsOf,
  isLeft,
  quantityOf,
  type Granted,
} from "./grants";
import type { AllowanceRecord, AllowanceSchemaRecord, GrantedRecord } from "./records";
import { admitNewcomers } from "./newcomers";
import { mayReadAllowance } from "./read";
import { granteePage } from "./granteeRows";
import { countGrantees, countTransactions } from "./counts";
import { facetAttributesOf } from "./scope";
import { isInForce, stateOf } from "./state";

/** What the viewer holds of an allowance; null for nothing. */
const ofViewer =
  (read: (granted: Granted) => unknown): Resolver<GrantedRecord> =>
  (allowance, _args, { db, viewer }) => {
    const grant = viewer && grantOf(db, allowance.id, viewer.id);
    return grant ? read({ allowance, grant }) : null;
  };

const allowanceFields: Record<string, Resolver> = {
  state: (allowance: AllowanceRecord, _args, { now }) => stateOf(allowance, now()),
  company: ({ companyId }: AllowanceRecord, _args, { db }) => db.companies.get(companyId),
  subventionSchema: ({ schemaId }: AllowanceRecord, _args, { db }) =>
    db.subventionSchemas.get(schemaId) ?? null,
  categories: ({ onlyCategories }: AllowanceRecord) => pageOf(onlyCategories),
  campaignPagination: ({ onlyCampaigns }: AllowanceRecord, args: ListArgs) =>
    pageOf(onlyCampaigns, args),
  facetAttributes: (allowance: AllowanceRecord) => facetAttributesOf(allowance),
  cohort: ({ audienceId }: AllowanceRecord, _args, { db }) => db.audiences.get(audienceId) ?? null,
  granteesCount: (allowance: AllowanceRecord, _args, context) =>
    countGrantees(context.db, admitNewcomers(context, allowance)),
  transactionsPagination: (allowance: AllowanceRecord, _args, { db }) => ({
    totalCount: countTransactions(db, allowance),
  }),
  userPagination: (allowance: AllowanceRecord, args: ListArgs, context) =>
    granteePage(context, allowance, args),
  budgetTotalBigInt: (allowance: AllowanceRecord, _args, context) =>
    budgetTotalOf(context.db, admitNewcomers(context, allowance)),
  budgetConsumedBigInt: (allowance: AllowanceRecord, _args, { db }) =>
    budgetConsumedOf(db, allowance),
};

const discountFields: Record<string, Resolver> = {
  ...allowanceFields,
  viewerQuantityTotal: ofViewer(quantityOf),
  viewerQuantityConsumed: ofViewer(({ grant }) => grant.quantityConsumed),
};

/** What counts in a person's wallet: a fixed price has no amount of its own. */
const walletOf = ({ db, now }: Context, user: UserRecord): Granted[] =>
  grantsOf(db, user).filter(
    (granted) => isInForce(granted.allowance, now()) && amountOf(granted) !== null,
  );

export const allowanceResolvers: Resolvers = {
  Query: {
    subvention: (_source, { subventionId }: { subventionId: string }, context) => {
      const allowance = context.db.subventions.get(subventionId);
      return allowance && mayReadAllowance(context, allowance) ? allowance : null;
    },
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
    consumptionQuantity: ofViewer(({ grant }) => grant.quantityConsumed),
    viewerTotalBudget: ofViewer(amountOf),
    viewerConsumedBudget: ofViewer(({ grant }) => grant.amountConsumed),
  },

  SubventionSchema: {
    name: localText("name"),
    description: ({ description }: AllowanceSchemaRecord, _args, { language }) =>
      description?.[language] ?? null,
    legalNotice: ({ legalNotice }: AllowanceSchemaRecord, _args, { language }) =>
      legalNotice?.[language] ?? null,
    icon: ({ iconId }: AllowanceSchemaRecord, _args, { db }) => db.pictures.get(iconId) ?? null,
    categoriesPagination: ({ categories }: AllowanceSchemaRecord, args: ListArgs, context) =>
      listCategories(
        context.db.categories.where(
          (category) =>
            categories.includes(category) ||
            (category.parent !== null && categories.includes(category.parent)),
        ),
        args,
        context,
      ),
    childrenPagination: ({ id }: AllowanceSchemaRecord, _args, { db }) =>
      pageOf(db.subventionSchemas.where(({ parentId }) => parentId === id)),
  },

  User: {
    activeSubventionTotalAmount: (user: UserRecord, _args, context) => {
      const wallet = walletOf(context, user);
      return wallet.length === 0
        ? null
        : wallet.reduce((total, granted) => total + (amountOf(granted) ?? 0), 0);
    },
    // Counted by what is left, so that the wallet never shows less than nothing.
    activeSubventionConsumedAmount: (user: UserRecord, _args, context) =>
      walletOf(context, user).reduce(
        (total, granted) => total + (amountOf(granted) ?? 0) - amountLeft(granted),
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
        edges: shown.map(({ cursor, node: granted }) => ({
          cursor,
          node: granted.allowance,
          amountTotal: amountOf(granted),
          amountConsumed: granted.grant.amountConsumed,
          quantityTotal: quantityOf(granted),
          quantityConsumed: granted.grant.quantityConsumed,
          remainingReimbursementRequests: remainingRequests(db, granted.allowance, user.id),
        })),
      };
    },
  },
};
