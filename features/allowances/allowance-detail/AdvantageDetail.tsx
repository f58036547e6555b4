import { NotFoundState } from "../../../frame/not-found/NotFoundState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { AdvantageDetailGeneralTab } from "../allowance-general-tab/AdvantageDetailGeneralTab";
import { AdvantageAmountSummary } from "./AdvantageAmountSummary";
import { AdvantageDetailActions } from "./AdvantageDetailActions";
import { AdvantageDetailDates } from "./AdvantageDetailDates";
import { AdvantageDetailHeader } from "./AdvantageDetailHeader";
import { AdvantageDetailReimbursementTab } from "./AdvantageDetailReimbursementTab";
import { AdvantageDetailTabs } from "./AdvantageDetailTabs";
import { AdvantageDiscountAmountSummary } from "./AdvantageDiscountAmountSummary";
import { AdvantageDiscountPercentageSummary } from "./AdvantageDiscountPercentageSummary";
import { AdvantageFixedPriceSummary } from "./AdvantageFixedPriceSummary";
import { useUserAdvantageDetailQuery } from "./AllowanceDetail.generated";

interface AdvantageDetailProps {
  subventionId: string | undefined;
  drawerTab: "reimbursement" | undefined;
  /** Closes the drawer that shows the allowance. */
  onClose: () => void;
}

/** Everything about one allowance of the employee, and what can be done with it. */
export const AdvantageDetail = ({ subventionId, drawerTab, onClose }: AdvantageDetailProps) => {
  const { data, loading, error, refetch } = useUserAdvantageDetailQuery({
    variables: { filter: { id: { is: subventionId ?? "" } } },
    skip: !subventionId,
    // Purchases and accepted requests lower it: what is known shows at once, and is read anew.
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  const found = data?.viewer?.subventionPagination.edges[0];

  if (!found) {
    if (loading) return <PageLoader />;
    if (error) return <QueryError onRetry={() => refetch()} className="pt-24" />;
    return subventionId ? (
      <div className="m-auto px-6 py-24">
        <NotFoundState />
      </div>
    ) : null;
  }
  const { node } = found;
  const kind = node.__typename;
  // Colleagues may have used up a budget that all share.
  const isUsedUp = data?.viewer?.subventions.some(
    (it) => it.id === node.id && "quantityRemaining" in it && it.quantityRemaining === 0,
  );
  const edge = isUsedUp ? { ...found, quantityConsumed: found.quantityTotal } : found;
  const ended = node.state === "COMPLETED";

  return (
    <div className="relative isolate flex flex-col gap-6 overflow-x-clip px-4 pt-12 pb-8 md:px-6">
      <AdvantageDetailHeader edge={edge} ended={ended} />
      <div className="flex flex-col items-center gap-3 text-center">
        {(kind === "SubventionFund" || kind === "SubventionDiscountPercentage") && (
          <AdvantageAmountSummary edge={edge} ended={ended} />
        )}
        <AdvantageDiscountAmountSummary edge={edge} ended={ended} />
        <AdvantageDiscountPercentageSummary edge={edge} />
        <AdvantageFixedPriceSummary edge={edge} ended={ended} />
        <AdvantageDetailDates subvention={node} ended={ended} />
      </div>
      <AdvantageDetailActions edge={edge} ended={ended} onClose={onClose} />
      <AdvantageDetailTabs subvention={node} />
      {drawerTab === "reimbursement" ? (
        <AdvantageDetailReimbursementTab subventionId={node.id} />
      ) : (
        <AdvantageDetailGeneralTab
          subvention={node}
          quantityTotal={edge.quantityTotal ?? 0}
          quantityConsumed={edge.quantityConsumed ?? 0}
          onClose={onClose}
        />
      )}
    </div>
  );
};
