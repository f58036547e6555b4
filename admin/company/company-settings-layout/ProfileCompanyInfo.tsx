import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { CompanyInfoForm } from "./CompanyInfoForm";
import { useCompanyProfileInfoQuery } from "./CompanySettingsLayout.generated";

/** How the company is called, reached and found. */
export const ProfileCompanyInfo = () => {
  const { id: companyId, features } = useSelectedCompany();
  useTrackOnMount("a_company_information-page_view");
  const { data, loading, refetch } = useCompanyProfileInfoQuery({
    variables: { companyId },
    // An older copy would undo on saving what somebody else has changed since.
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  if (data?.company)
    return <CompanyInfoForm company={data.company} isReadOnly={features.blockUpdateCompany} />;
  return loading ? <PageLoader /> : <QueryError onRetry={refetch} />;
};
