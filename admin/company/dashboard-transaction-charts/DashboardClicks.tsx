/*
 * Queries a company's promo code clicks for the chosen period and draws them as a chart card. The
 * edges become coloured slices, the click count becomes the total, and both go to the chart along
 * with the loading and error state. The dialog at the foot gets the same company and period, but
 * runs its own query.
 */
import { useTranslation } from "react-i18next";
import { buildGraphSlices } from "../dashboard-donut-chart/buildGraphSlices";
import type { TransactionPeriod } from "../dashboard-general-tab/periods";
import { CategoryChart } from "./CategoryChart";
import { ChartCard } from "./ChartCard";
import { ChartDetails } from "./ChartDetails";
import { DashboardClicksDetails } from "./DashboardClicksDetails";
import { useDashboardClicksQuery } from "./DashboardTransactionCharts.generated";
import { clicksPalette } from "./palettes";

interface DashboardClicksProps {
  companyId: string;
  filter: TransactionPeriod | undefined;
}

/** The promo codes that the company's people ask for, by category. */
export const DashboardClicks = ({ companyId, filter }: DashboardClicksProps) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardClicks" });
  const { t: shared } = useTranslation("translation", { keyPrefix: "dashboard.clicks.card" });
  // Without a filter the variable is left out altogether rather than sent as undefined. The
  // network-only policy asks the server again on each mount or change of variables instead of
  // answering from the cache.
  const { data, previousData, loading, error, refetch } = useDashboardClicksQuery({
    variables: { companyId, ...(filter && { filter }) },
    fetchPolicy: "network-only",
  });
  // While another period loads, the legend keeps its place.
  const clicks = (data ?? previousData)?.company?.categoryOfferCliksPagination;
  // The total comes from the server and isn't summed from the edges. Before the first answer it is
  // 0 and the slices are built from an empty list.
  const total = clicks?.clickCount ?? 0;
  const slices = buildGraphSlices(clicks?.edges ?? [], clicksPalette, shared("chart.others"));
  return (
    <ChartCard icon="LabelOutline" title={t("title")} tooltip={t("tooltip")}>
      <CategoryChart
        label={t("chartTitle")}
        slices={slices}
        total={total}
        loading={loading}
        error={error}
        onRetry={refetch}
      />
      <ChartDetails
        buttonText={t("seeDetails")}
        title={t("detailsTitle")}
        description={t("description")}
      >
        <DashboardClicksDetails companyId={companyId} filter={filter} />
      </ChartDetails>
    </ChartCard>
  );
};
