/*
 * Shows the proof files of a declared beneficiary, followed by the buttons that fit its status. A
 * pending one can be accepted or rejected, a rejected one can be sent a follow-up, and an accepted
 * one leaves just the files. Nothing is stored or sent from here: a press goes to one of the
 * parent's callbacks, and the new status has to come back through the props before the buttons
 * change.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { DecisionButtons } from "../review/DecisionButtons";
import { RequestFiles } from "../review/RequestFiles";
import type { ReviewedBeneficiary } from "./reviewedBeneficiary";

interface BeneficiaryCardActionsProps {
  status: ReviewedBeneficiary["status"];
  proofFiles: ReviewedBeneficiary["proofsPagination"]["nodes"];
  onAccept: () => void;
  onReject: () => void;
  onFollowUp: () => void;
  /**
   * Goes to the follow-up button alone.
   */
  loading: boolean;
}

export const BeneficiaryCardActions = ({
  status,
  proofFiles,
  onAccept,
  onReject,
  onFollowUp,
  loading,
}: BeneficiaryCardActionsProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.beneficiaries.BeneficiaryCardActions",
  });
  return (
    <>
      <RequestFiles
        files={proofFiles}
        oneLabel={t("viewProofFile")}
        manyLabel={t("viewProofFiles")}
      />
      {status === "REJECTED" && (
        <Button
          variant="stroke"
          color="success"
          iconLeft="RefreshOutline"
          loading={loading}
          onClick={onFollowUp}
        >
          {t("sendFollowUp")}
        </Button>
      )}
      {status === "PENDING" && (
        <DecisionButtons
          rejectFirst
          size="medium"
          acceptLabel={t("accept")}
          rejectLabel={t("reject")}
          onAccept={onAccept}
          onReject={onReject}
        />
      )}
    </>
  );
};
