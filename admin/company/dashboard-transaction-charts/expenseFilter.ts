/*
 * Merges a period and product types into one query filter; with no types, the length 0 spreads to
 * nothing and productType is left out.
 */
import type {
  CompanyExpenseCategoryArgsFilter,
  ProductType,
} from "../../../core/graphql/types.generated";
import type { TransactionPeriod } from "../dashboard-general-tab/periods";

export const expenseFilter = (
  period: TransactionPeriod | undefined,
  types: ProductType[],
): CompanyExpenseCategoryArgsFilter => ({
  ...period,
  ...(types.length && { productType: { in: types } }),
});
