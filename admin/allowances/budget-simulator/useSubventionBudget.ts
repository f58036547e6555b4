import type { SubventionType } from "../../../core/graphql/types.generated";
import { useOnReturn } from "../../../core/timing/useOnReturn";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useSubventionFundingAmountsQuery } from "./BudgetSimulator.generated";
import { fundingCheck } from "./fundingCheck";

interface Tested {
  /** The allowance to be funded; its budget counts where no amount is given. */
  subvention?: { type: SubventionType | null; budgetTotalBigInt: number | null } | null | undefined;
  /** In cents. */
  amount?: number | undefined;
}

/** The company's wallet, what its running allowances cost, and whether one more can be paid. */
export const useSubventionBudget = ({ subvention, amount }: Tested = {}) => {
  const { id: companyId } = useSelectedCompany();
  const { data, loading, error, refetch } = useSubventionFundingAmountsQuery({
    variables: { companyId, subventionsFilter: { state: { in: ["PUBLISHED", "READY"] } } },
    // Money arrives while nobody looks.
    fetchPolicy: "cache-and-network",
  });
  useOnReturn(() => void refetch().catch(() => {}));
  const company = data?.company;
  const balance = company?.mangopayUser?.defaultWallet?.balance ?? 0;
  const running = company?.subventionPagination;
  const amountValue = amount || subvention?.budgetTotalBigInt || 0;
  return {
    balance,
    budgetTotal: running?.budgetTotalBigInt ?? 0,
    budgetConsumed: running?.budgetConsumedBigInt ?? 0,
    totalCount: running?.totalCount ?? 0,
    // What is known stays in sight while it is read anew.
    loading: loading && !data,
    error: data ? undefined : error,
    refetch,
    amountValue,
    subventionType: subvention?.type,
    ...fundingCheck({ ...company, balance }, amountValue, subvention?.type),
  };
};

export type SubventionBudgetSummary = ReturnType<typeof useSubventionBudget>;
