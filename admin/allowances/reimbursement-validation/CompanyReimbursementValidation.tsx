import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { useSubventionBudget } from "../budget-simulator/useSubventionBudget";
import type { SubventionReimbursementDetailFragment } from "../reimbursement-requests-review-page/ReimbursementRequestsReviewPage.generated";
import {
  ReimbursementValidationModal,
  type ReimbursementValidationModalMode,
} from "./ReimbursementValidationModal";
import { useReimbursementDecision, type ReadAgain } from "./useReimbursementDecision";

interface CompanyReimbursementValidationProps {
  /** With the amounts as the administrator has corrected them. */
  reimbursement: SubventionReimbursementDetailFragment;
  onDecided: (reimbursement: SubventionReimbursementDetailFragment) => void;
  /** The request may have been decided elsewhere, or here without an answer. */
  onFailed: ReadAgain;
}

/** The decision on a request that waits. Nothing is paid that the company's wallet doesn't hold. */
export const CompanyReimbursementValidation = ({
  reimbursement,
  onDecided,
  onFailed,
}: CompanyReimbursementValidationProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "companyReimbursementValidation" });
  const [mode, setMode] = useState<ReimbursementValidationModalMode>("VALIDATE");
  const [isOpen, setIsOpen] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const { balance, loading: isBalanceLoading, error, refetch } = useSubventionBudget();
  const { approve, reject, isApproving, isRejecting } = useReimbursementDecision({
    reimbursement,
    onDecided,
    onFailed,
  });
  const isLoading = isBalanceLoading || isChecking;
  // A balance that can't be read decides nothing: the server looks at it again.
  const isShort =
    !error &&
    Boolean(reimbursement.subvention?.company) &&
    balance < reimbursement.reimbursementAmount;

  const open = (next: ReimbursementValidationModalMode) => {
    setMode(next);
    setIsOpen(true);
  };
  const validate = async () => {
    if (!isShort) return open("VALIDATE");
    // A transfer may have arrived since the balance was read.
    setIsChecking(true);
    await refetch().catch(() => {});
    setIsChecking(false);
    open("NOT_ENOUGH_FUND");
  };

  return (
    <div className="sticky bottom-[calc(3.5rem+env(safe-area-inset-bottom))] z-10 -mx-4 -mb-4 grid grid-cols-2 gap-3 rounded-b-xl border-t border-neutral-lighter bg-white p-4 md:bottom-0 md:-mx-6 md:-mb-6 md:px-6">
      <Button
        fluid
        color="danger"
        variant="stroke"
        loading={isRejecting || isLoading}
        disabled={isApproving}
        onClick={() => open("REJECT")}
      >
        {t("decline")}
      </Button>
      <Button
        fluid
        loading={isApproving || isLoading}
        disabled={isRejecting}
        onClick={() => void validate()}
      >
        {t("validate")}
      </Button>
      <ReimbursementValidationModal
        isOpen={isOpen}
        setIsOpen={setIsOpen}
        mode={mode === "NOT_ENOUGH_FUND" && !isShort ? "VALIDATE" : mode}
        setMode={setMode}
        isApproving={isApproving}
        isRejecting={isRejecting}
        onApprove={approve}
        onReject={reject}
      />
    </div>
  );
};
