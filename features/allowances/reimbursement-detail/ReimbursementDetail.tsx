/*
 * Decides what the drawer shows for one request: its content, a loader, an error with a retry, or
 * an empty state that leads back to the list. The checks run in that order, and the first that
 * fits wins.
 */
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useReimbursementDetailQuery } from "./ReimbursementDetail.generated";
import { ReimbursementDetailContent } from "./ReimbursementDetailContent";

interface ReimbursementDetailProps {
  reimbursementId: string | undefined;
  /** Closes the drawer that shows the request. */
  onClose: () => void;
}

/** One reimbursement request of the employee. */
export const ReimbursementDetail = ({ reimbursementId, onClose }: ReimbursementDetailProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "ReimbursementDetail" });
  // A request moves on by itself: what is known shows at once, and is then read anew.
  const { data, loading, error, refetch } = useReimbursementDetailQuery({
    variables: { id: reimbursementId ?? "" },
    skip: !reimbursementId,
    fetchPolicy: "cache-and-network",
  });
  const reimbursement = data?.subventionReimbursementRequest;

  // Comes before the loading check, because cache-and-network keeps loading true while cached data
  // is already there, and the loader would hide it.
  if (reimbursement)
    return (
      <ReimbursementDetailContent
        key={reimbursement.id}
        reimbursement={reimbursement}
        onClose={onClose}
      />
    );
  if (loading) return <PageLoader />;
  // An error code ending in "/not-found" leads to the empty state, as a retry would hardly help. A
  // missing id ends there too: the query is skipped, so there is neither data, loading nor error.
  const isUnknown = graphqlErrorsOf(error).some(({ extensions }) =>
    extensions?.code?.endsWith("/not-found"),
  );
  if (error && !isUnknown) return <QueryError onRetry={() => refetch()} className="h-full" />;
  return (
    <EmptyState
      className="h-full items-center"
      title={t("notFound")}
      message={t("notFoundSubtitle")}
      action={<ButtonLink to="/advantages/reimbursements">{t("back")}</ButtonLink>}
    />
  );
};
