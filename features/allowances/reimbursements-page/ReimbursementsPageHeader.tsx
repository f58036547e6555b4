import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { PageTitle } from "../../../ui/text/PageTitle";
import { useReimbursementsPageHeaderQuery } from "./ReimbursementsPage.generated";
import { RequestReimbursementLink } from "./RequestReimbursementLink";

export const ReimbursementsPageHeader = ({ className }: { className?: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "ReimbursementsPageHeader" });
  const { data, loading } = useReimbursementsPageHeaderQuery();
  const available = data?.viewer?.subventionPagination.totalCount ?? 0;
  return (
    <div className={cn("flex items-center justify-between gap-4", className)}>
      <div className="max-md:hidden">
        <PageTitle title={t("title")} />
      </div>
      <RequestReimbursementLink
        to="/advantages/reimbursements"
        disabled={available < 1 || (loading && !data)}
        explanation={available > 0 ? undefined : t("ctaTooltip")}
        className="max-md:w-full"
      />
    </div>
  );
};
