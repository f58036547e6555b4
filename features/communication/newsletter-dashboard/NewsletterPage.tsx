import { Suspense, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Page } from "../../../frame/layout/Page";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { Loader } from "../../../ui/controls/Loader";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useCohortUserCriteriaProofFileCompanyConfigsQuery } from "../../targeting/company-criteria/CompanyCriteria.generated";
import { NewsletterForm } from "../newsletter-editor/NewsletterForm";
import { useAdminMailNewsletterIdRouteQuery } from "./NewsletterDashboard.generated";

// What shows a sent mail is of no use for writing one.
const NewsletterDetail = patientLazy(() => import("./NewsletterDetail"));

/** One newsletter: its editor while it is a draft, what was sent afterwards. */
export const NewsletterPage = ({ newsletterId }: { newsletterId: string }) => {
  const { t } = useTranslation("communication");
  const company = useSelectedCompany();
  const { data, previousData, loading, error, refetch } = useAdminMailNewsletterIdRouteQuery({
    variables: { newsletterId },
    // An older copy would undo on saving what somebody else has changed since.
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  // Asked for at the same time, for the form to come.
  useCohortUserCriteriaProofFileCompanyConfigsQuery();
  const answer = data ?? previousData;
  const newsletter = answer?.newsletter;

  const status = newsletter?.status;
  const lastStatus = useRef(status);
  const sent = useRef<HTMLDivElement>(null);

  // Its buttons stand at the end of the editor: what takes its place begins at the top.
  useEffect(() => {
    const wasDraft = lastStatus.current === "DRAFT";
    lastStatus.current = status;
    if (!wasDraft || status === "DRAFT") return;
    window.scrollTo({ top: 0 });
    sent.current?.focus({ preventScroll: true });
  }, [status]);

  if (newsletter && status !== "DRAFT")
    return (
      <div ref={sent} tabIndex={-1} className="outline-none">
        <Suspense fallback={<PageLoader />}>
          <NewsletterDetail newsletter={newsletter} />
        </Suspense>
      </div>
    );
  if (answer && !newsletter) return <NotFoundPage backTo="/admin/relation/mail" />;
  return (
    <Page title={t("forms.newsletterForm.title")} backTo="/admin/relation/mail" width="text">
      {newsletter && <NewsletterForm companyId={company.id} newsletter={newsletter} />}
      {!newsletter && loading && <Loader className="mx-auto my-16" />}
      {!newsletter && error && !loading && <QueryError onRetry={refetch} />}
    </Page>
  );
};
