import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { getSubventionBudgetDefaults } from "./getSubventionBudgetDefaults";

/** All that an administrator agrees to with a recap. */
export const allowanceTerms = (subvention: SubventionFragment) => [
  subvention.name,
  subvention.isCustom,
  subvention.subventionSchema?.id,
  subvention.spendingModes,
  subvention.detail,
  subvention.reimbursementPolicy,
  subvention.categories?.nodes.map(({ id }) => id),
  subvention.campaignPagination?.nodes.map(({ id }) => id),
  subvention.cohort?.query,
  subvention.cohort?.metadata?.selectionMode,
  subvention.granteesTypes,
  subvention.granteesFrozenAt,
  subvention.granteesCount?.users,
  subvention.granteesCount?.children,
  subvention.granteesCount?.partners,
  getSubventionBudgetDefaults(subvention),
  subvention.budgetTotalBigInt,
  "reimbursementPercentOfAmount" in subvention && [
    subvention.reimbursementPercentOfAmount,
    subvention.canChooseCustomReimbursementPercentOfAmount,
    subvention.nbReimbursementRequestByUser,
  ],
];

export const isSameAllowance = (a: SubventionFragment, b: SubventionFragment): boolean =>
  JSON.stringify(allowanceTerms(a)) === JSON.stringify(allowanceTerms(b));
