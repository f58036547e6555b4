import { Link } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { DashboardSubventionBudgetByCategoryCard } from "../dashboard-allowance-charts/DashboardSubventionBudgetByCategoryCard";
import { DashboardSubventionUseRateCard } from "../dashboard-allowance-charts/DashboardSubventionUseRateCard";
import { PerkLink } from "../dashboard-headline-cards/PerkLink";
import { DashboardClicks } from "../dashboard-transaction-charts/DashboardClicks";
import { DashboardExpenses } from "../dashboard-transaction-charts/DashboardExpenses";
import { DashboardTopBrands } from "../dashboard-transaction-charts/DashboardTopBrands";
import { CompanyMetricsDateSelect } from "./CompanyMetricsDateSelect";
import { useDashboardGeneralTabQuery } from "./DashboardGeneralTab.generated";
import { DashboardHeadline } from "./DashboardHeadline";
import {
  subventionPeriodFilter,
  subventionScope,
  transactionPeriodFilter,
  type PeriodOption,
} from "./periods";
import { SectionHeader } from "./SectionHeader";

/** The company at a glance. */
export const DashboardGeneralTab = () => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardGeneralTab" });
  useTrackOnMount("a_admin_page-dashboard_view");
  const hasSubventions = useSelectedCompany().features.subventions;
  const [transactionPeriod, setTransactionPeriod] = useState<PeriodOption>();
  const [subventionPeriod, setSubventionPeriod] = useState<PeriodOption>();
  // What other screens have changed meanwhile shows here too.
  const { data, loading, refetch } = useDashboardGeneralTabQuery({
    fetchPolicy: "cache-and-network",
  });
  const company = data?.viewer?.company;
  if (!company) return loading ? <PageLoader /> : <QueryError onRetry={refetch} />;

  const transactions = transactionPeriodFilter(transactionPeriod);
  const subventions = subventionPeriodFilter(subventionPeriod);
  return (
    <div className="flex flex-col gap-5 md:gap-6">
      <SectionHeader title={t("title")}>
        {company.appdragId && (
          <p className="text-neutral-dark">
            {t("exportMigrated.since", { date: company.createdAt })}{" "}
            <Link
              to="/admin/dashboard/export"
              className="inline-flex items-center gap-1 font-semibold text-primary-dark underline underline-offset-2"
            >
              {t("exportMigrated.label")}
              <KitIcon name="ArrowRightOutline" size={16} />
            </Link>
          </p>
        )}
      </SectionHeader>
      <DashboardHeadline company={company} hasSubventions={hasSubventions} />
      <PerkLink />

      <SectionHeader title={t("transactions")}>
        <CompanyMetricsDateSelect
          companyId={company.id}
          value={transactionPeriod}
          onChange={setTransactionPeriod}
          width={200}
        />
      </SectionHeader>
      <div className="grid gap-4 lg:grid-cols-3">
        <DashboardExpenses companyId={company.id} filter={transactions} />
        <DashboardClicks companyId={company.id} filter={transactions} />
        <DashboardTopBrands companyId={company.id} />
      </div>

      {hasSubventions && (
        <>
          <SectionHeader
            title={t("subventions")}
            scope={t(`subventionsScope.${subventionScope(subventionPeriod)}`)}
          >
            <CompanyMetricsDateSelect
              companyId={company.id}
              value={subventionPeriod}
              onChange={setSubventionPeriod}
              width={200}
              extraOptions={[{ label: t("activeSubventions"), value: "PUBLISHED" }]}
              selectedIndex={1}
            />
          </SectionHeader>
          <div className="grid gap-4 xl:min-h-100 xl:grid-cols-2">
            <DashboardSubventionBudgetByCategoryCard companyId={company.id} filter={subventions} />
            <DashboardSubventionUseRateCard companyId={company.id} filter={subventions} />
          </div>
        </>
      )}
    </div>
  );
};
