/*
 * Reduces an allowance to its terms and compares two states of it by these alone, so a change
 * elsewhere in the record makes no difference. Categories and campaigns count by their ids, and
 * the budget passes through `getSubventionBudgetDefaults`, so a `maxBudget` of 0 equals one of
 * null.
 */
import { isSame } from "../../../core/values/isSame";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { getSubventionBudgetDefaults } from "./getSubventionBudgetDefaults";

/** All that an administrator agrees to with a recap. */
export const allowanceTerms = (subvention: SubventionFragment) => ({
  name: subvention.name,
  isCustom: subvention.isCustom,
  schema: subvention.subventionSchema?.id,
  spendingModes: subvention.spendingModes,
  detail: subvention.detail,
  reimbursementPolicy: subvention.reimbursementPolicy,
  categories: subvention.categories?.nodes.map(({ id }) => id),
  campaigns: subvention.campaignPagination?.nodes.map(({ id }) => id),
  query: subvention.cohort?.query,
  selectionMode: subvention.cohort?.metadata?.selectionMode,
  granteesTypes: subvention.granteesTypes,
  granteesFrozenAt: subvention.granteesFrozenAt,
  granteesCount: subvention.granteesCount,
  budget: getSubventionBudgetDefaults(subvention),
  budgetTotal: subvention.budgetTotalBigInt,
  ...("reimbursementPercentOfAmount" in subvention && {
    reimbursementPercentOfAmount: subvention.reimbursementPercentOfAmount,
    canChoosePercent: subvention.canChooseCustomReimbursementPercentOfAmount,
    requestsByUser: subvention.nbReimbursementRequestByUser,
  }),
});

/**
 * Sees only what `allowanceTerms` lists: a new field that matters to the agreement has to be added
 * there, or a change of it goes unnoticed.
 */
export const isSameAllowance = (a: SubventionFragment, b: SubventionFragment): boolean =>
  isSame(allowanceTerms(a), allowanceTerms(b));
