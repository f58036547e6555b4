/*
 * Draws the budget as a ring with a legend of percentages. The query gives the whole budget and
 * the part that falls under the platform's schemas; what is left over is the company's own
 * allowances. The slices of the schemas and that remainder feed both the ring and the rows under
 * it. The shared card handles loading, errors and the empty case, so the chart can rely on plain
 * numbers.
 */
import { useTranslation } from "react-i18next";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import type { SubventionArgsFilter } from "../../../core/graphql/types.generated";
import { buildGraphSlices } from "../dashboard-donut-chart/buildGraphSlices";
import { CircleGraph } from "../dashboard-donut-chart/CircleGraph";
import { shareOf } from "../dashboard-donut-chart/shareOf";
import { AllowanceChartCard } from "./AllowanceChartCard";
import { BudgetLegendRow } from "./BudgetLegendRow";
import { categoryColors, customColor } from "./categoryColors";
import { useDashboardSubventionBudgetByCategoryQuery } from "./DashboardAllowanceCharts.generated";

interface DashboardSubventionBudgetByCategoryCardProps {
  companyId: string;
  filter: SubventionArgsFilter;
}

/** How the budget divides between the platform's kinds of allowances and the company's own. */
export const DashboardSubventionBudgetByCategoryCard = ({
  companyId,
  filter,
}: DashboardSubventionBudgetByCategoryCardProps) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardSubventionBudgetByCategoryCard",
  });
  const formatPercent = useFormatPercent();
  const { data, loading, error, refetch } = useDashboardSubventionBudgetByCategoryQuery({
    variables: { companyId, filter },
    // Both cards read parts of one record: in the cache, each would push out the other's.
    fetchPolicy: "no-cache",
  });
  const budgets = data?.company?.subventionPagination;
  // Missing data falls back to 0 or an empty list, so the lines below also work during loading and
  // after an error.
  const total = budgets?.budgetTotalBigInt ?? 0;
  // The budget of the platform's schemas together, shown as a bold subtotal above their rows.
  const exempt = budgets?.budgetBySubventionSchema?.budgetTotalBigInt ?? 0;
  const schemas = budgets?.budgetBySubventionSchema?.subventionSchemas ?? [];
  // One colour more than there are named categories: the last one is for others, which aren't shown.
  const slices = buildGraphSlices(schemas, [...categoryColors, customColor]);
  // With a total of 1000 and 700 under schemas, 300 is left and its row shows a share of 30.
  const custom = { name: t("customs"), value: total - exempt, color: customColor };
  // The empty text needs both a zero total and no slices. If schemas exist without any budget,
  // their rows appear with 0, since shareOf returns 0 for a zero total.
  return (
    <AllowanceChartCard
      title={t("title")}
      loading={loading}
      error={error}
      onRetry={refetch}
      empty={total === 0 && !slices.length && t("noResult")}
    >
      {() => (
        <div className="flex flex-col items-center gap-6">
          <CircleGraph size={200} data={[...slices, custom]} isGraphMoney />
          <ul className="flex w-full flex-col gap-2">
            <BudgetLegendRow
              bold
              color="#fff"
              label={t("exempt")}
              value={formatPercent(shareOf(exempt, total))}
            />
            {slices.map(({ name, color, value }) => (
              <BudgetLegendRow
                key={name}
                color={color}
                label={name}
                value={formatPercent(shareOf(value, total))}
              />
            ))}
            <BudgetLegendRow
              bold
              color={customColor}
              label={t("customs")}
              value={formatPercent(shareOf(custom.value, total))}
            />
          </ul>
        </div>
      )}
    </AllowanceChartCard>
  );
};
