import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { buildGraphSlices } from "../dashboard-donut-chart/buildGraphSlices";
import { CircleGraph } from "../dashboard-donut-chart/CircleGraph";
import { GraphLegendItem } from "../dashboard-donut-chart/GraphLegendItem";
import { percentText } from "../dashboard-donut-chart/roundTwoDecimals";
import type { TransactionPeriod } from "../dashboard-general-tab/periods";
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
  const { data, previousData, loading, error, refetch } = useDashboardClicksQuery({
    variables: { companyId, ...(filter && { filter }) },
    fetchPolicy: "network-only",
  });
  // While another period loads, the legend keeps its place.
  const clicks = (data ?? previousData)?.company?.categoryOfferCliksPagination;
  const total = clicks?.clickCount ?? 0;
  const slices = buildGraphSlices(clicks?.edges ?? [], clicksPalette, shared("chart.others"));
  return (
    <ChartCard icon="LabelOutline" title={t("title")} tooltip={t("tooltip")}>
      {error && !loading ? (
        <QueryError size="small" onRetry={refetch} />
      ) : (
        <>
          <CircleGraph
            size={150}
            data={slices}
            label={t("chartTitle")}
            legend={String(total)}
            loading={loading}
          />
          <div className="grid min-h-24 w-full grid-cols-2 gap-x-4 gap-y-3">
            {slices.map(({ name, color, value }) => (
              <GraphLegendItem
                key={name}
                color={color}
                label={name}
                value={percentText(value, total)}
                subValue={String(value)}
              />
            ))}
          </div>
        </>
      )}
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
