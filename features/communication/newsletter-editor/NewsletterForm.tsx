import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useCohortUserCriteriaProofFileCompanyConfigsQuery } from "../../targeting/company-criteria/CompanyCriteria.generated";
import { newsletterConsentFilters } from "./newsletterConsentFilters";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";
import { NewsletterEditor } from "./NewsletterEditor";
import { newsletterToFormValues } from "./newsletterToFormValues";

interface NewsletterFormProps {
  /** The company that a new newsletter will belong to. */
  companyId: string;
  /** The draft to go on with; without it, a new newsletter is written. */
  newsletter?: NewsletterFormFragment;
  className?: string;
}

/** Writes a newsletter. A stored audience can only be read once the company's kinds of papers are known. */
export const NewsletterForm = ({ companyId, newsletter, className }: NewsletterFormProps) => {
  const { featureConfig } = useSelectedCompany();
  const includesNotActivated = Boolean(
    featureConfig?.emailConfig?.enableCohortBypassUserActivatedStatusForNewsletter,
  );
  const { data, loading, refetch } = useCohortUserCriteriaProofFileCompanyConfigsQuery({
    skip: !newsletter,
  });
  const kinds = newsletter ? data?.viewer?.company?.proofFileCompanyConfigs : [];
  if (!kinds)
    return loading ? <Loader className="mx-auto my-16" /> : <QueryError onRetry={refetch} />;
  const consentFilters = newsletterConsentFilters(includesNotActivated);
  return (
    <NewsletterEditor
      companyId={companyId}
      newsletter={newsletter}
      toValues={(stored) => newsletterToFormValues(stored, consentFilters, kinds)}
      includesNotActivated={includesNotActivated}
      className={className}
    />
  );
};
