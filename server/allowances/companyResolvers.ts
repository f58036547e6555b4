/*
 * Answers a company's list of allowances with its totals, the thresholds and the wallet. Newcomers
 * are admitted to each allowance before the list is filtered, and the totals are read from the
 * same filtered rows.
 */
import type { CompanyRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { budgetBySchema } from "./budgetBySchema";
import { balanceOf, thresholds } from "./funding";
import { budgetConsumedOf, budgetTotalOf } from "./grants";
import { admitNewcomers } from "./newcomers";
import type { AllowanceRecord } from "./records";
import { stateOf } from "./state";

/** A company's allowances, and the wallet that pays for them. */
export const companyAllowances: Resolvers = {
  Company: {
    subventionPagination: ({ id }: CompanyRecord, args: ListArgs, context) => {
      const { db, now } = context;
      const all = db.subventions
        .where(({ companyId }) => companyId === id)
        .map((allowance) => admitNewcomers(context, allowance))
        .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));
      // Filtering by state uses the state at this moment, not the stored one.
      const fields = { state: (allowance: AllowanceRecord) => stateOf(allowance, now()) };
      // Takes all matching rows instead of one page: with 30 matches and pages of 10, the totals
      // still cover 30.
      const whole = listOf(all, { filter: args.filter ?? null, take: all.length }, fields).nodes;
      const sum = (read: typeof budgetTotalOf) =>
        whole.reduce((total, allowance) => total + (read(db, allowance) ?? 0), 0);
      return {
        ...listOf(all, args, fields),
        budgetTotalBigInt: sum(budgetTotalOf),
        budgetConsumedBigInt: sum(budgetConsumedOf),
        // A getter, so that the grouping is only worked out when it is read.
        get budgetBySubventionSchema() {
          return budgetBySchema(db, whole);
        },
      };
    },
    thresholdForDiscounts: () => thresholds.thresholdForDiscounts,
    thresholdForFunds: () => thresholds.thresholdForFunds,
    thresholdBudgetForSubventions: () => thresholds.thresholdBudgetForSubventions,
    // The ids are derived from the company's, so they stay the same from one query to the next.
    mangopayUser: ({ id }: CompanyRecord, _args, { db }) => ({
      __typename: "MangopayUser",
      id: `mangopay-${id}`,
      companyId: id,
      defaultWallet: {
        __typename: "MangopayWallet",
        id: `wallet-${id}`,
        companyId: id,
        balance: balanceOf(db, id),
      },
    }),
  },
};
