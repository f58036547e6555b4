/*
 * Draws the page around the account's sections: a title, a way back to the hub, a row of tabs and
 * the section itself as children. The tabs depend on the company's settings, which one query
 * reads; the children are shown whatever it answers. LeaveGuard wraps the children alone, inside
 * the frame.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { LeaveGuard } from "../../../ui/navigation/LeaveGuard";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { useAccountTemplateQuery } from "./AccountLayout.generated";

/** The frame of the account's pages: a tab for each one that the company has switched on. */
export const AccountTemplate = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  // Until the query answers, or without a viewer or company, this is undefined, so the three
  // conditional tabs stay away and the tab to /account stands alone. They join once the settings
  // arrive.
  const company = useAccountTemplateQuery().data?.viewer?.company;
  const config = company?.featureConfig;
  const text = (name: string) => t(`account.template.tabsNavigator.entries.${name}`);

  return (
    <Page
      title={t("account.template.title")}
      backTo="/hub"
      introduction={
        <RouteTabs aria-label={t("account.template.title")}>
          <RouteTab to="/account" activeOptions={{ exact: true }} icon="UserOutline">
            {text("info")}
          </RouteTab>
          {config?.beneficiary?.isEnabled && (
            <RouteTab to="/account/beneficiaries" icon="UsersOutline">
              {text("beneficiaries")}
            </RouteTab>
          )}
          {company?.features.subventionsReimbursement && (
            <RouteTab to="/account/bank-account" icon="CreditCardOutline">
              {text("bankAccount")}
            </RouteTab>
          )}
          {config?.proofFilesConfig?.isEnabled && (
            <RouteTab to="/account/proofs" icon="DocOutline">
              {text("proofs")}
            </RouteTab>
          )}
        </RouteTabs>
      }
    >
      <div className="w-full max-w-208">
        <LeaveGuard>{children}</LeaveGuard>
      </div>
    </Page>
  );
};
