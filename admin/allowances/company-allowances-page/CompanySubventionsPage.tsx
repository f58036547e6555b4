/*
 * Frames the allowance pages: a title with a link to the funnel, two overview cards, the tabs, and
 * then what the caller passes as children. It loads nothing itself: the cards and the tabs call
 * their own data hooks, so this component has no loading or error state to handle. The cards are
 * stacked on small screens and side by side from the lg breakpoint.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import { CompanySubventionsConsumption } from "./CompanySubventionsConsumption";
import { CompanySubventionsTabs } from "./CompanySubventionsTabs";
import { SubventionWallet } from "./SubventionWallet";

/** The company's allowances at a glance, above the list of them or the requests for repayment. */
export const CompanySubventionsPage = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanySubventionsPage" });
  return (
    <Page
      title={t("title")}
      actions={
        <ButtonLink to="/admin/subventions/funnel" iconLeft="plus" className="max-md:w-full">
          {t("addButton")}
        </ButtonLink>
      }
    >
      <section className="flex flex-col gap-4">
        <Text type="heading-3" as="h2">
          {t("subtitle")}
        </Text>
        <div className="grid grid-cols-1 gap-4 lg:grid-cols-2 lg:gap-6">
          <CompanySubventionsConsumption />
          <SubventionWallet />
        </div>
      </section>
      <CompanySubventionsTabs />
      {children}
    </Page>
  );
};
