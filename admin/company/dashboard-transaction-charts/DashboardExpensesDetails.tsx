/*
 * Fills the expenses dialog: it keeps its own product types and period, queries the expenses for
 * them and passes the result to DetailsChart. The card's values are only a start, and no choice
 * made here goes back to the card.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { ProductType } from "../../../core/graphql/types.generated";
import type { TransactionPeriod } from "../dashboard-general-tab/periods";
import { useDashboardExpensesDetailsQuery } from "./DashboardTransactionCharts.generated";
import { DetailsChart } from "./DetailsChart";
import { expenseFilter } from "./expenseFilter";
import { expensesPalette } from "./palettes";
import { ProductTypeToggles } from "./ProductTypeToggles";
import { useDetailsPeriod } from "./useDetailsPeriod";

interface DashboardExpensesDetailsProps {
  companyId: string;
  /** The card's, as are the types: what the dialog begins with. */
  filter: TransactionPeriod | undefined;
  /**
   * Read once, when the component mounts. Later changes of this prop don't reach the state below.
   */
  initialProductTypes: ProductType[];
}

export const DashboardExpensesDetails = ({
  companyId,
  filter,
  initialProductTypes,
}: DashboardExpensesDetailsProps) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardExpensesDetails",
  });
  const [types, setTypes] = useState(initialProductTypes);
  // Until something is chosen in the select, the period is the card's filter. The select stands
  // beside the toggles, and either one changes the query's filter.
  const { period, select } = useDetailsPeriod(companyId, filter);
  const { data, previousData, loading, error, refetch } = useDashboardExpensesDetailsQuery({
    variables: { companyId, filter: expenseFilter(period, types) },
    fetchPolicy: "network-only",
  });
  // While a new filter loads, the former answer stays in use, so the graph and the ranking aren't
  // emptied at each press. If the request fails, hasFailed makes DetailsChart show the error in
  // place of these older figures.
  const expenses = (data ?? previousData)?.company?.categoryExpensesPagination;
  return (
    <DetailsChart
      controls={
        <>
          <ProductTypeToggles
            value={types}
            onChange={setTypes}
            labels={{ GIFT_CARD: t("details.giftCard"), TICKET: t("details.ticket") }}
          />
          {select}
        </>
      }
      items={expenses?.edges ?? []}
      categories={expenses?.edges.map(({ node, amount }) => ({ ...node, value: amount })) ?? []}
      total={expenses?.amount ?? 0}
      palette={expensesPalette}
      label={t("chart.title")}
      othersLabel={t("chart.others")}
      isMoney
      loading={loading}
      hasFailed={Boolean(error) && !loading}
      onRetry={refetch}
    />
  );
};
