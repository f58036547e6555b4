import { useTranslation } from "react-i18next";
import type { DashboardSavingsCardFragment } from "../dashboard-general-tab/DashboardGeneralTab.generated";
import { DashboardKpi } from "./DashboardKpi";
import { HeadlineCard } from "./HeadlineCard";

/** How often the company's people have looked at offers. */
export const DashboardSavingsCard = ({ company }: { company: DashboardSavingsCardFragment }) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardSavingsCard" });
  return (
    <HeadlineCard>
      <DashboardKpi
        title={t("title")}
        tooltipText={t("tooltip")}
        tooltipId="dashboard-perks"
        value={company.totalCampaignsVisits.toLocaleString()}
      />
    </HeadlineCard>
  );
};
