import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { Page } from "../../../frame/layout/Page";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabCount } from "../../../ui/navigation/RouteTabCount";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { countGrantees } from "../allowances-list/countGrantees";
import { SubventionsListStateCell } from "../allowances-list/SubventionsListStateCell";
import { useSubventionDetailQuery } from "./AllowanceDetailFrame.generated";
import { SubventionDetailContextProvider } from "./SubventionDetailContextProvider";
import { SubventionDetailNotFound } from "./SubventionDetailNotFound";
import { SubventionDetailOverview } from "./SubventionDetailOverview";

interface SubventionDetailProps {
  subventionId: string;
  children: ReactNode;
}

const list = "/admin/subventions/list";

/** The page of one allowance that has left the funnel. */
export const SubventionDetail = ({ subventionId, children }: SubventionDetailProps) => {
  const { t } = useTranslation("translation");
  const { data, loading, error, refetch } = useSubventionDetailQuery({
    variables: { subventionId },
    // Purchases and decisions on requests change its figures.
    fetchPolicy: "cache-and-network",
  });
  const subvention = data?.subvention;
  if (!subvention) {
    if (loading)
      return (
        <Page title={undefined} backTo={list}>
          <PageLoader />
        </Page>
      );
    if (!error || hasErrorCode(error, "subvention/not-found")) return <SubventionDetailNotFound />;
    return (
      <Page title={t("CompanySubventionsPage.title")} backTo={list}>
        <QueryError onRetry={() => refetch()} />
      </Page>
    );
  }

  const count = countGrantees(subvention.granteesCount);
  return (
    <SubventionDetailContextProvider subventionId={subventionId} subvention={subvention}>
      <Page
        title={subvention.name}
        backTo={list}
        marks={<SubventionsListStateCell value={subvention.state} />}
      >
        <SubventionDetailOverview />
        {count > 0 && (
          <RouteTabs>
            <RouteTab
              to="/admin/subventions/detail/$subventionId"
              params={{ subventionId }}
              replace
              activeOptions={{ includeSearch: false }}
            >
              {t("SubventionDetail.beneficiaries")} <RouteTabCount>{count}</RouteTabCount>
            </RouteTab>
          </RouteTabs>
        )}
        {children}
      </Page>
    </SubventionDetailContextProvider>
  );
};
