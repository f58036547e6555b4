import { useTranslation } from "react-i18next";
import { DashboardKpi } from "./DashboardKpi";
import type { DashboardSavingsCardFragment } from "./DashboardSavingsCard.generated";
import { HeadlineCard } from "./HeadlineCard";

/** How often the company's people have looked at offers. */
export const DashboardSavingsCard = ({ company }: { company: DashboardSavingsCardFragment }) => {
  const { t, i18n } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardSavingsCard",
  });
  return (
    <HeadlineCard>
      <DashboardKpi
        title={t("title")}
        tooltipText={t("tooltip")}
        tooltipId="dashboard-perks"
        value={company.totalCampaignsVisits.toLocaleString(i18n.language)}
      />
    </HeadlineCard>
  );
};
