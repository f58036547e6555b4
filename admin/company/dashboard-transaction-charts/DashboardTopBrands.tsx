/*
 * Queries a company's ten most viewed brands and shows them as a podium in a chart card. No period
 * is passed, so the ranking doesn't follow the dashboard's choice of dates.
 */
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { ChartCard } from "./ChartCard";
import { useDashboardTopBrandsQuery } from "./DashboardTransactionCharts.generated";
import { TopBrandsPodium } from "./TopBrandsPodium";

/** The brands that the company's people look at most, since its launch. */
export const DashboardTopBrands = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboadTopBrands" });
  // Ten brands at most: three for the podium, and up to seven for the rows numbered 4 to 10.
  const { data, loading, error, refetch } = useDashboardTopBrandsQuery({
    variables: { companyId, take: 10 },
  });
  const brands = data?.company?.brandViewsPagination.edges ?? [];
  // The order of the checks matters: brands is also empty while loading and after an error, so the
  // text for no result must come last. It is called as a plain function, because a component
  // defined here would be a new type at each render and would remount its content.
  const content = () => {
    if (loading) return <Loader className="m-auto" />;
    if (error) return <QueryError size="small" onRetry={refetch} />;
    return brands.length ? (
      <TopBrandsPodium items={brands} />
    ) : (
      <Text className="m-auto text-neutral-medium">{t("noResult")}</Text>
    );
  };
  return (
    <ChartCard icon="CrownOutline" title={t("title")} tooltip={t("tooltip")}>
      {content()}
    </ChartCard>
  );
};
