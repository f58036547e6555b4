import { Suspense, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { Page } from "../../../frame/layout/Page";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";

/** The company's events: those to come and those that are over, each under its tab. */
export const AdminGatheringDashboardLayout = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminDashboard" });
  const { track } = useTracking();
  useTrackOnMount("a_gathering_page-dashboard_view");

  return (
    <Page
      title={t("title")}
      actions={
        <ButtonLink
          to="/admin/gathering/create"
          iconLeft="PlusOutline"
          onClick={() => track("a_gathering_create-gathering-button_click")}
        >
          {t("buttons.create")}
        </ButtonLink>
      }
      introduction={
        <RouteTabs aria-label={t("title")}>
          <RouteTab to="/admin/gathering/dashboard" activeOptions={{ exact: true }}>
            {t("tabs.current")}
          </RouteTab>
          <RouteTab to="/admin/gathering/dashboard/history">{t("tabs.history")}</RouteTab>
        </RouteTabs>
      }
    >
      <Suspense fallback={null}>{children}</Suspense>
    </Page>
  );
};
