import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";

interface CompanyTemplateProps {
  customizationEnabled: boolean;
  userIntegrationEnabled: boolean;
  subventionsEnabled: boolean;
  children: ReactNode;
}

/** The frame of the company's settings: a tab for each that the company has. */
export const CompanyTemplate = ({
  customizationEnabled,
  userIntegrationEnabled,
  subventionsEnabled,
  children,
}: CompanyTemplateProps) => {
  const { t } = useTranslation(["adminCompany", "core"]);
  const tab = (name: string) => t(`components.CompanyTemplate.tabs.${name}`);
  return (
    <Page
      title={t("components.CompanyTemplate.title")}
      phoneTitle={t("core:components.mobileAppHeader.titles.company")}
      backTo="/admin/dashboard"
      picture={<KitIcon name="GearSolid" size={48} className="text-primary-dark" />}
      introduction={
        <RouteTabs aria-label={t("components.CompanyTemplate.title")}>
          <RouteTab to="/admin/company" activeOptions={{ exact: true }}>
            {tab("info")}
          </RouteTab>
          {customizationEnabled && (
            <RouteTab to="/admin/company/customization/$">{tab("customization")}</RouteTab>
          )}
          {userIntegrationEnabled && (
            <RouteTab to="/admin/company/integrations/$">{tab("integrations")}</RouteTab>
          )}
          {subventionsEnabled && (
            <RouteTab to="/admin/company/subventions-invoices/$">{tab("invoices")}</RouteTab>
          )}
          <RouteTab to="/admin/company/contacts/$">{tab("contacts")}</RouteTab>
          <RouteTab to="/admin/company/faq/$">{tab("faq")}</RouteTab>
        </RouteTabs>
      }
    >
      {children}
    </Page>
  );
};
