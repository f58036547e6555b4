import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useCustomizationPageQuery } from "./CompanyLookCustomisation.generated";
import { CustomizationForm } from "./CustomizationForm";

/** How the application looks and greets in the company. */
export const CustomizationPage = () => {
  useTrackOnMount("a_company_customization-page_view");
  const { data, error, refetch } = useCustomizationPageQuery({
    // An older copy would undo on saving what somebody else has changed since.
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  const viewer = data?.viewer;
  if (viewer?.company) return <CustomizationForm viewer={viewer} company={viewer.company} />;
  return error ? <QueryError onRetry={refetch} /> : <PageLoader />;
};
