import { useState } from "react";
import { ReimbursementDetailAmounts } from "../../../features/allowances/reimbursement-proofs/ReimbursementDetailAmounts";
import { ReimbursementDetailProofs } from "../../../features/allowances/reimbursement-proofs/ReimbursementDetailProofs";
import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";
import { CompanyReimbursementValidation } from "../reimbursement-validation/CompanyReimbursementValidation";
import { BeneficiariesSection } from "./BeneficiariesSection";
import { capReimbursement } from "./capReimbursement";
import { ReimbursementDecisionNotice } from "./ReimbursementDecisionNotice";
import { ReimbursementDetailIban } from "./ReimbursementDetailIban";
import { ReimbursementDetailInfos } from "./ReimbursementDetailInfos";
import type { SubventionReimbursementDetailFragment } from "./ReimbursementRequestsReviewPage.generated";
import { ReimbursementReviewHeader } from "./ReimbursementReviewHeader";

interface ReimbursementReviewProps {
  reimbursement: SubventionReimbursementDetailFragment;
  onDecided: (reimbursement: SubventionReimbursementDetailFragment) => void;
  /** Asks for the request as it stands now. */
  onReload: () => void;
}

/** One request with all that speaks for or against it; while it waits its amounts can be corrected. */
export const ReimbursementReview = ({
  reimbursement,
  onDecided,
  onReload,
}: ReimbursementReviewProps) => {
  const { id, status, user, subvention, proofs } = reimbursement;
  const percent = subvention?.reimbursementPercentOfAmount;
  const [edited, setEdited] = useState<{ total: number; reimbursement: number }>();
  const isWaiting = status === "WAITING_FOR_APPROVAL";

  const asked = {
    total: reimbursement.totalAmount,
    reimbursement: reimbursement.reimbursementAmount,
  };
  const amounts = isWaiting ? (edited ?? asked) : asked;
  const totalAmount = amounts.total;
  const reimbursementAmount = isWaiting
    ? capReimbursement(amounts.reimbursement, totalAmount, percent)
    : amounts.reimbursement;

  const beneficiaries = user.beneficiariesPagination.edges.map(({ node }) => node);
  const available =
    (subvention?.amountByGrantee ?? Number.POSITIVE_INFINITY) -
    (reimbursement.subventionAmountConsumed ?? 0);

  return (
    <article className="flex flex-col gap-5 p-4 md:p-6">
      <ReimbursementReviewHeader reimbursement={reimbursement} />
      <ReimbursementDecisionNotice {...reimbursement} />
      {proofs.nodes.length > 0 && <ReimbursementDetailProofs id={id} proofs={proofs.nodes} />}
      <ReimbursementDetailAmounts
        totalAmount={totalAmount}
        reimbursementAmount={reimbursementAmount}
        reimbursementPercentOfAmount={percent || 100}
        availableAmount={available}
        {...(isWaiting && {
          setTotalAmount: (total) => setEdited({ total, reimbursement: reimbursementAmount }),
          setReimbursementAmount: (amount) =>
            setEdited({ total: totalAmount, reimbursement: amount }),
        })}
      />
      <ReimbursementDetailInfos {...reimbursement} />
      {typeof percent === "number" && (
        <Alert variant="ghost" color="primary">
          <Translation
            i18nKey="translation:SummaryCategoriesBrands.reimbursementPercentOfAmount"
            values={{ value: percent }}
          />
        </Alert>
      )}
      {beneficiaries.length > 0 && <BeneficiariesSection beneficiaries={beneficiaries} />}
      <ReimbursementDetailIban IBAN={user.mangopayUser?.bankAccountsPagination.nodes[0]?.IBAN} />
      {isWaiting && (
        <CompanyReimbursementValidation
          reimbursement={{ ...reimbursement, totalAmount, reimbursementAmount }}
          onDecided={onDecided}
          onFailed={onReload}
        />
      )}
    </article>
  );
};
