/*
 * Draws the title and the tabs, and leaves the space below them to the child route in the outlet.
 * One query brings the totals for two of the tabs, where they become badges. The tabs don't wait
 * for it: until it answers, or if it fails, they show without a badge.
 */
import { Outlet } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { useAdminUsersDashboardViewQuery } from "./UsersDashboardFrame.generated";

/** The frame of the pages about the company's people, with what waits for a decision. */
export const AdminUsersDashboardView = () => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminUsersDashboardView" });
  const { featureConfig } = useSelectedCompany();
  // With no-cache the totals neither come from Apollo's cache nor go into it, so a change made to
  // the cache by another page doesn't reach these badges.
  const { data } = useAdminUsersDashboardViewQuery({ fetchPolicy: "no-cache" });
  const waiting = data?.viewer?.company;
  // A total still missing is undefined and becomes 0 by default. For 0 the result is false, which
  // React draws as nothing.
  const badge = (count = 0, title: string) =>
    count > 0 && <CountBadge count={count} title={title} overflowCount={99} />;

  return (
    <Page
      title={t("title")}
      backTo="/admin/dashboard"
      introduction={
        <RouteTabs aria-label={t("title")}>
          <RouteTab
            to="/admin/users/dashboard"
            activeOptions={{ exact: true, includeSearch: false }}
          >
            {t("tabs.main")}
          </RouteTab>
          <RouteTab to="/admin/users/dashboard/beneficiaries-proofs">
            {t("tabs.beneficiary")}
            {badge(waiting?.beneficiaryPagination.totalCount, t("tabs.beneficiary"))}
          </RouteTab>
          {featureConfig.proofFilesConfig?.isEnabled && (
            <RouteTab to="/admin/users/dashboard/users-proofs">
              {t("tabs.proofs")}
              {badge(waiting?.proofFilesPagination.totalCount, t("tabs.proofs"))}
            </RouteTab>
          )}
        </RouteTabs>
      }
    >
      <Outlet />
    </Page>
  );
};
