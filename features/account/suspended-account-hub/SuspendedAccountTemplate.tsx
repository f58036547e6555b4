/*
 * Wraps the children in a page that leads back to the suspended hub and carries a bar with a
 * single tab. LeaveGuard surrounds the children alone, so the title and the tab bar lie outside
 * it.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { LeaveGuard } from "../../../ui/navigation/LeaveGuard";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";

/** The account of a person whose access is suspended: their own data remains. */
export const SuspendedAccountTemplate = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  // Serves twice: as the page's title and as the accessible name of the tab bar.
  const title = t("account.template.title");
  return (
    <Page
      title={title}
      backTo="/suspended/hub"
      introduction={
        <RouteTabs aria-label={title}>
          <RouteTab to="/suspended/account" activeOptions={{ exact: true }} icon="UserOutline">
            {t("account.template.tabsNavigator.entries.info")}
          </RouteTab>
        </RouteTabs>
      }
    >
      <div className="w-full max-w-208">
        <LeaveGuard>{children}</LeaveGuard>
      </div>
    </Page>
  );
};
