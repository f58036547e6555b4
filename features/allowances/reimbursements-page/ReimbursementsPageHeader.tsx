/*
 * Shows the page's title and the link that starts a request, which is disabled until it is known
 * that some allowance pays expenses back.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { PageTitle } from "../../../ui/text/PageTitle";
import { useReimbursementsPageHeaderQuery } from "./ReimbursementsPage.generated";
import { RequestReimbursementLink } from "./RequestReimbursementLink";

export const ReimbursementsPageHeader = ({ className }: { className?: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "ReimbursementsPageHeader" });
  const { data, error } = useReimbursementsPageHeaderQuery();
  // False while loading as well as for a count of zero. Only the second gets an explanation, since
  // only then are there data; after an error without data the link is enabled.
  const canRequest = Boolean(data?.viewer?.subventionPagination.totalCount);
  return (
    <div className={cn("flex flex-wrap items-center justify-between gap-4", className)}>
      <div className="max-md:hidden">
        <PageTitle title={t("title")} />
      </div>
      <RequestReimbursementLink
        to="/advantages/reimbursements"
        // A question without an answer is no reason: the request itself asks again.
        disabled={!canRequest && !error}
        explanation={data && !canRequest ? t("ctaTooltip") : undefined}
        className="max-md:w-full"
      />
    </div>
  );
};
