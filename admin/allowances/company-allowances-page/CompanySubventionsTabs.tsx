/*
 * Links the allowance list and the reimbursement requests, the latter only for companies with the
 * subventionsReimbursement feature. The query runs with or without that feature, and its count
 * joins the second tab once it is known.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabCount } from "../../../ui/navigation/RouteTabCount";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { useCompanySubventionsTabsQuery } from "./CompanyAllowancesPage.generated";

export const CompanySubventionsTabs = () => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanySubventionsPage" });
  const { features } = useSelectedCompany();
  const { data, previousData } = useCompanySubventionsTabsQuery({ fetchPolicy: "no-cache" });
  // While data is undefined the previous result stands in, so that the count doesn't vanish during
  // a reload.
  const requests = (data ?? previousData)?.subventionReimbursementRequestPagination;
  // The second path begins with the first, so without exact matching the list tab would count as
  // active on both.
  return (
    <RouteTabs aria-label={t("title")}>
      <RouteTab to="/admin/subventions/list" replace activeOptions={{ exact: true }}>
        {t("subventionsList")}
      </RouteTab>
      {features?.subventionsReimbursement && (
        <RouteTab to="/admin/subventions/list/reimbursements" replace>
          {t("subventionReimbursements")}
          {requests && <RouteTabCount variant="chip">{requests.totalCount}</RouteTabCount>}
        </RouteTab>
      )}
    </RouteTabs>
  );
};
