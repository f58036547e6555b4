/*
 * Fills the clicks dialog: it holds its own period, queries the clicks for it and hands the result
 * to DetailsChart. An error counts as a failure only once loading has ended.
 */
import { useTranslation } from "react-i18next";
import type { TransactionPeriod } from "../dashboard-general-tab/periods";
import { useDashboardClicksDetailsQuery } from "./DashboardTransactionCharts.generated";
import { DetailsChart } from "./DetailsChart";
import { clicksPalette } from "./palettes";
import { useDetailsPeriod } from "./useDetailsPeriod";

interface DashboardClicksDetailsProps {
  companyId: string;
  /** The card's: what the dialog begins with. */
  filter: TransactionPeriod | undefined;
}

export const DashboardClicksDetails = ({ companyId, filter }: DashboardClicksDetailsProps) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardClicksDetails",
  });
  // The returned select goes into the chart's controls. A choice there changes the period, hence
  // the query's variables, and starts a new request, while the card behind keeps its own period.
  const { period, select } = useDetailsPeriod(companyId, filter);
  const { data, previousData, loading, error, refetch } = useDashboardClicksDetailsQuery({
    variables: { companyId, ...(period && { filter: period }) },
    fetchPolicy: "network-only",
  });
  // The same edges feed the graph and the ranking. For the ranking each one is flattened: a node
  // with a clickCount of 12 becomes its own fields plus a value of 12.
  const clicks = (data ?? previousData)?.company?.categoryOfferCliksPagination;
  return (
    <DetailsChart
      controls={<div className="ml-auto">{select}</div>}
      items={clicks?.edges ?? []}
      categories={
        clicks?.edges.map(({ node, clickCount }) => ({ ...node, value: clickCount })) ?? []
      }
      total={clicks?.clickCount ?? 0}
      palette={clicksPalette}
      label={t("title")}
      othersLabel={t("others")}
      loading={loading}
      hasFailed={Boolean(error) && !loading}
      onRetry={refetch}
    />
  );
};
