/*
 * Frames the dashboard with a title and three route tabs, and leaves the content to the child
 * route through the Outlet. A separate component gives the text for a tab that doesn't exist.
 */
import { Outlet } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { Text } from "../../../ui/text/Text";

/** The administrator's dashboard: its tabs and the screen of the current one. */
export const AdminDashboardView = () => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "views.AdminDashboardView" });
  // The first tab's path is the beginning of the other two, so without an exact match it would
  // look active on those as well. Ignoring the search keeps a tab active when its screen puts
  // parameters in the address.
  return (
    <Page
      title={t("title")}
      introduction={
        <RouteTabs>
          <RouteTab to="/admin/dashboard" activeOptions={{ exact: true, includeSearch: false }}>
            {t("tabs.globalView")}
          </RouteTab>
          <RouteTab to="/admin/dashboard/import" activeOptions={{ includeSearch: false }}>
            {t("tabs.imports")}
          </RouteTab>
          <RouteTab to="/admin/dashboard/export">{t("tabs.export")}</RouteTab>
        </RouteTabs>
      }
    >
      <Outlet />
    </Page>
  );
};

export const DashboardTabNotFound = () => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "views.AdminDashboardView" });
  return <Text>{t("notFound")}</Text>;
};
