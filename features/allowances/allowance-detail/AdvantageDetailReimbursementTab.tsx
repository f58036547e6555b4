import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { groupReimbursementsByMonth } from "../reimbursement-proofs/groupReimbursementsByMonth";
import { ReimbursementLegend } from "../reimbursement-proofs/ReimbursementLegend";
import {
  useAdvantageDetailReimbursementQuery,
  type ReimbursementListItemShortFragment,
} from "./AllowanceDetail.generated";
import { ReimbursementLink } from "./ReimbursementLink";
import { ReimbursementListItemShort } from "./ReimbursementListItemShort";

interface SectionProps {
  title: string;
  reimbursements: ReimbursementListItemShortFragment[];
}

const Section = ({ title, reimbursements }: SectionProps) => (
  <section>
    <ReimbursementLegend>{title}</ReimbursementLegend>
    <ul>
      {reimbursements.map((reimbursement) => (
        <li key={reimbursement.id} className="border-b border-neutral-lighter last:border-0">
          <ReimbursementLink to="/advantages" reimbursementId={reimbursement.id}>
            <ReimbursementListItemShort reimbursement={reimbursement} />
          </ReimbursementLink>
        </li>
      ))}
    </ul>
  </section>
);

/** What the employee has claimed against one allowance. */
export const AdvantageDetailReimbursementTab = ({ subventionId }: { subventionId: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetailReimbursementTab" });
  const { data, loading, error, refetch } = useAdvantageDetailReimbursementQuery({
    variables: {
      filter: { subventions: { id: { is: subventionId } }, status: { isNot: "CANCELLED" } },
    },
    // Requests move on by themselves.
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  const requests = data?.subventionReimbursementRequestPagination.nodes;

  if (!requests) {
    if (loading) return <Loader className="mx-auto my-8" />;
    if (error) return <QueryError size="small" onRetry={() => refetch()} />;
  }
  if (!requests?.length)
    return (
      <ReimbursementLegend className="py-6 text-center">
        {t("noReimbursements")}
      </ReimbursementLegend>
    );
  const waiting = requests.filter(({ status }) => status === "WAITING_FOR_APPROVAL");
  return (
    <div className="flex flex-col gap-6">
      {waiting.length > 0 && <Section title={t("inProgress")} reimbursements={waiting} />}
      {groupReimbursementsByMonth(requests).map(({ month, values }) => (
        <Section
          key={month}
          title={formatDate(`${month}-01`, "MMMM YYYY")}
          reimbursements={values}
        />
      ))}
    </div>
  );
};
