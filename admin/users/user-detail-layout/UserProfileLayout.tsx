/*
 * Frames the pages about one member with a breadcrumb, the header and a row of tabs. The member
 * comes ready loaded from the route's context, and the tab that is open is drawn by the Outlet.
 * Two tabs carry a badge with the number of requests still pending, and the one for proof files
 * depends on the company's settings.
 */
import { Outlet } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { BreadcrumbNav } from "../../../ui/navigation/BreadcrumbNav";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import type { AdminUserRouteContext } from "./userGuard";
import { UserProfileHeader } from "./UserProfileHeader";

/**
 * Used by both the page's back link and the breadcrumb, so the two lead to the same place.
 */
const list = "/admin/users/dashboard";

/**
 * Counts among the entries it is given: five requests of which two are "PENDING" give 2, and an
 * empty list gives 0.
 */
const countPending = (requests: readonly { status: string }[]) =>
  requests.filter(({ status }) => status === "PENDING").length;

/** The frame of one member: who they are, and the tabs about them. */
export const UserProfileLayout = ({ user }: AdminUserRouteContext) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile" });
  const { featureConfig } = useSelectedCompany();
  // The beneficiaries come as a pagination, so their badge counts the nodes that were loaded.
  // Proof files come as a plain list.
  const { companyMembership, beneficiariesPagination, proofFiles } = user;
  const { id: userId, firstName, lastName } = companyMembership.user;
  // Tied to mounting this frame and not to the tabs, whose content changes inside the Outlet.
  useTrackOnMount("a_users_profile-page_view", { user_id: userId });

  const name = `${firstName} ${lastName}`;
  // Every tab's route has the same $userId to fill in, so they share these parameters.
  const params = { userId };
  // Kept in a variable because it is both the tab's text and the title of its badge, as is the one
  // below.
  const beneficiaries = t("sections.beneficiaries.title");
  const papers = t("sections.proofFiles.title");

  // The name is the page's title but is marked hidden, since the header already shows it. The tab
  // for proof files needs isEnabled to be truthy: a company without that configuration doesn't get
  // it either.
  return (
    <Page
      title={name}
      titleHidden
      backTo={list}
      introduction={
        <>
          <div className="-mb-4 max-md:hidden">
            <BreadcrumbNav
              breadcrumb={[{ label: t("breadcrumb.users"), link: { to: list } }, { label: name }]}
            />
          </div>
          <UserProfileHeader membership={companyMembership} />
          <RouteTabs aria-label={name}>
            <RouteTab to="/admin/users/$userId/personal-data" params={params}>
              {t("sections.infos.title")}
            </RouteTab>
            <RouteTab to="/admin/users/$userId/company-data" params={params}>
              {t("sections.company.title")}
            </RouteTab>
            <RouteTab to="/admin/users/$userId/beneficiaries" params={params}>
              {beneficiaries}
              <CountBadge
                count={countPending(beneficiariesPagination.nodes)}
                title={beneficiaries}
              />
            </RouteTab>
            {featureConfig.proofFilesConfig?.isEnabled && (
              <RouteTab to="/admin/users/$userId/proof-files" params={params}>
                {papers}
                <CountBadge count={countPending(proofFiles)} title={papers} />
              </RouteTab>
            )}
            <RouteTab to="/admin/users/$userId/subventions" params={params}>
              {t("sections.subventions.title")}
            </RouteTab>
          </RouteTabs>
        </>
      }
    >
      <Outlet />
    </Page>
  );
};
