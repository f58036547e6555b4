/*
 * Puts one reimbursement request on the screen and holds the corrections made to its amounts until
 * it is decided. The request itself belongs to the parent: a decision goes up through `onDecided`
 * and comes back as a new `reimbursement`. From the request and the corrections each render
 * derives the amounts to show, and the same figures go to the display and to the validation. Once
 * the status is no longer waiting, corrections and buttons are gone and the notice may appear.
 */
import { useState } from "react";
import { ReimbursementDetailAmounts } from "../../../features/allowances/reimbursement-proofs/ReimbursementDetailAmounts";
import { ReimbursementDetailProofs } from "../../../features/allowances/reimbursement-proofs/ReimbursementDetailProofs";
import { Alert } from "../../../ui/feedback/Alert";
import { takeFocus } from "../../../ui/takeFocus";
import { Translation } from "../../../ui/text/Translation";
import { CompanyReimbursementValidation } from "../reimbursement-validation/CompanyReimbursementValidation";
import type { ReadAgain } from "../reimbursement-validation/useReimbursementDecision";
import { availableAmount } from "./availableAmount";
import { BeneficiariesSection } from "./BeneficiariesSection";
import { capReimbursement } from "./capReimbursement";
import { ReimbursementDecisionNotice } from "./ReimbursementDecisionNotice";
import { ReimbursementDetailIban } from "./ReimbursementDetailIban";
import { ReimbursementDetailInfos } from "./ReimbursementDetailInfos";
import type { SubventionReimbursementDetailFragment } from "./ReimbursementRequestsReviewPage.generated";
import { ReimbursementReviewHeader } from "./ReimbursementReviewHeader";

interface ReimbursementReviewProps {
  reimbursement: SubventionReimbursementDetailFragment;
  /** The decision has just been made on this screen. */
  isDecidedHere: boolean;
  /**
   * The parent must pass the given request back as `reimbursement`; the review keeps no copy of
   * it.
   */
  onDecided: (reimbursement: SubventionReimbursementDetailFragment) => void;
  /** Asks for the request as it stands now, and shows it. */
  onReload: ReadAgain;
}

/** One request with all that speaks for or against it; while it waits its amounts can be corrected. */
export const ReimbursementReview = ({
  reimbursement,
  isDecidedHere,
  onDecided,
  onReload,
}: ReimbursementReviewProps) => {
  const { id, status, user, subvention, proofs } = reimbursement;
  const percent = subvention?.reimbursementPercentOfAmount;
  // Undefined until an amount is changed. Both amounts are kept together, so a change to one has
  // to carry the other along.
  const [edited, setEdited] = useState<{ total: number; reimbursement: number }>();
  const isWaiting = status === "WAITING_FOR_APPROVAL";

  // What the request itself says, which stays available to the display beside the corrected
  // amounts.
  const asked = {
    total: reimbursement.totalAmount,
    reimbursement: reimbursement.reimbursementAmount,
  };
  // Corrections count only while the request waits. After a decision the request's own figures are
  // shown, even though the state still holds what was typed.
  const amounts = isWaiting ? (edited ?? asked) : asked;
  const totalAmount = amounts.total;
  // The cap is applied anew at each render and its result isn't stored, so a change of the total
  // is followed at once. A decided request is shown as it is, without the cap.
  const reimbursementAmount = isWaiting
    ? capReimbursement(amounts.reimbursement, totalAmount, percent)
    : amounts.reimbursement;

  const beneficiaries = user.beneficiariesPagination.edges.map(({ node }) => node);
  // Combines the allowance's amount and grantee types with the employee's family and what has been
  // used up already. Without an allowance the first two are undefined.
  const available = availableAmount({
    amountByGrantee: subvention?.amountByGrantee,
    granteesTypes: subvention?.granteesTypes,
    beneficiaries,
    amountConsumed: reimbursement.subventionAmountConsumed,
  });

  return (
    <article className="flex flex-col gap-5 p-4 md:p-6">
      <ReimbursementReviewHeader reimbursement={reimbursement} />
      {/* The buttons that were pressed are gone. */}
      <div
        tabIndex={-1}
        ref={isDecidedHere ? takeFocus : undefined}
        className="outline-none empty:hidden"
      >
        <ReimbursementDecisionNotice {...reimbursement} />
      </div>
      {proofs && proofs.nodes.length > 0 && (
        <ReimbursementDetailProofs id={id} proofs={proofs.nodes} />
      )}
      <ReimbursementDetailAmounts
        totalAmount={totalAmount}
        reimbursementAmount={reimbursementAmount}
        asked={asked}
        reimbursementPercentOfAmount={percent || 100}
        availableAmount={available}
        {...(isWaiting && {
          // Starts from the uncapped amounts. If 80 in total and 40 to pay back were asked, a new
          // total of 100 stores 100 and 40, and the cap is then worked out from these. Both
          // setters are passed only while the request waits, so a decided one can't be edited.
          setTotalAmount: (total) => setEdited({ ...amounts, total }),
          setReimbursementAmount: (amount) => setEdited({ ...amounts, reimbursement: amount }),
        })}
      />
      <ReimbursementDetailInfos {...reimbursement} />
      {typeof percent === "number" && (
        <Alert color="primary">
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
