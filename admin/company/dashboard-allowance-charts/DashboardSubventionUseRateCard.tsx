/*
 * Compares what has been used with what was budgeted. The ring shows the overall rate, and the
 * rows beside it show the rate of each listed schema, followed by one for the company's own
 * allowances. These figures come from one query, and the last row is worked out by subtracting the
 * schemas' totals from the overall ones. The shared card takes care of loading, errors and the
 * empty case.
 */
import { useTranslation } from "react-i18next";
import type { SubventionArgsFilter } from "../../../core/graphql/types.generated";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { Text } from "../../../ui/text/Text";
import { emptyColor } from "../dashboard-donut-chart/buildGraphSlices";
import { CircleGraph } from "../dashboard-donut-chart/CircleGraph";
import { shareOf } from "../dashboard-donut-chart/shareOf";
import { AllowanceChartCard } from "./AllowanceChartCard";
import { categoryColors } from "./categoryColors";
import { useDashboardSubventionUseRateQuery } from "./DashboardAllowanceCharts.generated";
import { UseRateRow } from "./UseRateRow";

interface DashboardSubventionUseRateCardProps {
  companyId: string;
  filter: SubventionArgsFilter;
}

/** How much of the budget has been used, in all and of each kind of allowance. */
export const DashboardSubventionUseRateCard = ({
  companyId,
  filter,
}: DashboardSubventionUseRateCardProps) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardSubventionUseRateCard",
  });
  const formatPercent = useFormatPercent();
  // Kept out of the cache for the same reason as in the card that divides the budget by category.
  const { data, loading, error, refetch } = useDashboardSubventionUseRateQuery({
    variables: { companyId, filter },
    fetchPolicy: "no-cache",
  });
  const budgets = data?.company?.subventionPagination;
  const bySchema = budgets?.budgetBySubventionSchema;
  const total = budgets?.budgetTotalBigInt ?? 0;
  const consumed = budgets?.budgetConsumedBigInt ?? 0;
  // Cut to as many schemas as there are colours, five, which matches the number the budget card
  // can list.
  const schemas = bySchema?.subventionSchemas.slice(0, categoryColors.length) ?? [];
  // The remaining budget is held at 0 or more, because an overspent one would give a negative
  // slice. With 1200 used of 1000, the ring is filled by the used part and the legend shows 120.
  // For the last row, take a total of 1000 with 400 used, of which the schemas have 600 and 300:
  // that leaves 100 used of 400, so 25.
  return (
    <AllowanceChartCard
      title={t("title")}
      loading={loading}
      error={error}
      onRetry={refetch}
      empty={total === 0 && !schemas.length && t("noResult")}
    >
      {() => (
        <div className="flex flex-1 flex-col gap-6 sm:flex-row">
          <div className="flex flex-col items-center gap-4">
            <Text className="text-neutral-medium">{t("global")}</Text>
            <CircleGraph
              size={200}
              legend={formatPercent(shareOf(consumed, total))}
              isGraphMoney
              data={[
                {
                  name: t("left"),
                  value: Math.max(total - consumed, 0),
                  color: emptyColor,
                  small: true,
                },
                { name: t("consumed"), value: consumed, color: "#02A498" },
              ]}
            />
          </div>
          <div className="min-w-0 flex-1 border-neutral-lighter max-sm:border-t max-sm:pt-6 sm:border-l sm:pl-6">
            <Text className="text-neutral-medium">{t("type")}</Text>
            <ul className="mt-4 flex flex-col gap-4">
              {schemas.map(({ subventionSchema, budgetBigInt, consumedBigInt }) => (
                <UseRateRow
                  key={subventionSchema.id}
                  label={subventionSchema.name}
                  percentage={shareOf(consumedBigInt, budgetBigInt)}
                />
              ))}
              <UseRateRow
                label={t("customs")}
                percentage={shareOf(
                  consumed - (bySchema?.consumedTotalBigInt ?? 0),
                  total - (bySchema?.budgetTotalBigInt ?? 0),
                )}
              />
            </ul>
          </div>
        </div>
      )}
    </AllowanceChartCard>
  );
};
