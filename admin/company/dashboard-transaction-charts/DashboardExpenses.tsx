/*
 * Queries a company's expenses by category for a period and a set of product types, and draws them
 * as a chart card. The toggles change the types, expenseFilter merges these with the period into
 * the query's filter, and the answer feeds the slices and the total. The details dialog begins
 * with the card's current period and types.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { ProductType } from "../../../core/graphql/types.generated";
import { buildGraphSlices } from "../dashboard-donut-chart/buildGraphSlices";
import type { TransactionPeriod } from "../dashboard-general-tab/periods";
import { CategoryChart } from "./CategoryChart";
import { ChartCard } from "./ChartCard";
import { ChartDetails } from "./ChartDetails";
import { DashboardExpensesDetails } from "./DashboardExpensesDetails";
import { useDashboardExpensesQuery } from "./DashboardTransactionCharts.generated";
import { expenseFilter } from "./expenseFilter";
import { expensesPalette } from "./palettes";
import { ProductTypeToggles } from "./ProductTypeToggles";

interface DashboardExpensesProps {
  companyId: string;
  filter: TransactionPeriod | undefined;
}

/** What the company's people spend on gift cards and tickets, by category. */
export const DashboardExpenses = ({ companyId, filter }: DashboardExpensesProps) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardExpenses" });
  // Both types are on at first and are sent as a list of two. Switching both off leaves
  // productType out of the filter instead of sending an empty list.
  const [types, setTypes] = useState<ProductType[]>(["GIFT_CARD", "TICKET"]);
  // The filter is sent every time, unlike in DashboardClicks. Without a period or a type it is an
  // empty object. Each press of a toggle changes the variables and so starts a request.
  const { data, previousData, loading, error, refetch } = useDashboardExpensesQuery({
    variables: { companyId, filter: expenseFilter(filter, types) },
    fetchPolicy: "network-only",
  });
  // While another period loads, the legend keeps its place.
  const expenses = (data ?? previousData)?.company?.categoryExpensesPagination;
  // The server's amount for the current filter, or 0 until the first answer. CategoryChart gets it
  // with isMoney, since it is a sum of money and not a count.
  const total = expenses?.amount ?? 0;
  const slices = buildGraphSlices(expenses?.edges ?? [], expensesPalette, t("chart.others"));
  return (
    <ChartCard icon="TicketOutline" title={t("title")} tooltip={t("tooltip")}>
      <ProductTypeToggles
        value={types}
        onChange={setTypes}
        labels={{ GIFT_CARD: t("giftCard"), TICKET: t("ticket") }}
      />
      <CategoryChart
        label={t("chart.title")}
        slices={slices}
        total={total}
        isMoney
        loading={loading}
        error={error}
        onRetry={refetch}
      />
      <ChartDetails
        buttonText={t("details.cta")}
        title={t("details.title")}
        description={t("description")}
      >
        <DashboardExpensesDetails
          companyId={companyId}
          filter={filter}
          initialProductTypes={types}
        />
      </ChartDetails>
    </ChartCard>
  );
};
