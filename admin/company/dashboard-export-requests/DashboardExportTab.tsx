/*
 * Puts together the tab for requesting exports and records one page view when it is mounted. The
 * company goes to the export form, which does the requesting. A second card, for migrated data,
 * appears if the company has an appdragId.
 */
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { Text } from "../../../ui/text/Text";
import type { DashboardExportTabFragment } from "./DashboardExportRequests.generated";
import { ExportForm } from "./ExportForm";
import { MigratedDataCard } from "./MigratedDataCard";

interface DashboardExportTabProps {
  company: DashboardExportTabFragment;
  /**
   * Of these, the email is what the tab reads, for the migrated data card.
   */
  viewer: { id: string; email: string };
}

/** Files about the company, which are written in the background and come by mail. */
export const DashboardExportTab = ({ company, viewer }: DashboardExportTabProps) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardExportTab" });
  useTrackOnMount("a_export_page_view");
  return (
    <div className="flex flex-col gap-6">
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <ExportForm company={company} />
      {company.appdragId && <MigratedDataCard email={viewer.email} />}
    </div>
  );
};
