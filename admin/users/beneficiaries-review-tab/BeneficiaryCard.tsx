/*
 * Shows a beneficiary to be reviewed, with a header, action buttons and a panel that opens for
 * accepting or rejecting. The buttons for these two only open the panel; the parent's callbacks
 * run from within it, after a second step. Following up has no panel and goes straight to the
 * parent.
 */
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import type { BeneficiaryRejectedType } from "../../../core/graphql/types.generated";
import { patientLazy } from "../../../core/timing/patientLazy";
import { AcceptPanel } from "../review/AcceptPanel";
import type { Rejection } from "../review/rejectSchema";
import { ReviewCard } from "../review/ReviewCard";
import { useReviewPanel } from "../review/useReviewPanel";
import { BeneficiaryCardActions } from "./BeneficiaryCardActions";
import { BeneficiaryCardHeader } from "./BeneficiaryCardHeader";
import type { ReviewedBeneficiary } from "./reviewedBeneficiary";

/** Its form loads beside the rest. */
const BeneficiaryCardRejectDropdown = patientLazy(async () => ({
  default: (await import("./BeneficiaryCardRejectDropdown")).BeneficiaryCardRejectDropdown,
}));

/**
 * One loading flag serves the buttons and both panels, so the parent has to set it for each kind
 * of request.
 */
interface BeneficiaryCardProps {
  beneficiary: ReviewedBeneficiary;
  onAccept: () => void;
  onReject: (rejection: Rejection<BeneficiaryRejectedType>) => unknown;
  onFollowUp: () => void;
  loading: boolean;
}

export const BeneficiaryCard = ({
  beneficiary,
  onAccept,
  onReject,
  onFollowUp,
  loading,
}: BeneficiaryCardProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.beneficiaries.BeneficiaryCardAcceptDropdown",
  });
  // One mode for both panels, so accepting and rejecting can't be open together.
  const { mode, isOpen, open, close } = useReviewPanel();
  // Any mode but "accept" takes the branch with the reject form. While the code of that form
  // loads, the fallback shows nothing in its place and the header and buttons stay.
  return (
    <ReviewCard
      isOpen={isOpen}
      header={<BeneficiaryCardHeader beneficiary={beneficiary} />}
      actions={
        <BeneficiaryCardActions
          status={beneficiary.status}
          proofFiles={beneficiary.proofsPagination.nodes}
          onAccept={() => open("accept")}
          onReject={() => open("reject")}
          onFollowUp={onFollowUp}
          loading={loading}
        />
      }
    >
      {mode === "accept" ? (
        <AcceptPanel
          texts={{ cancel: t("actions.cancel"), submit: t("actions.submit") }}
          onAccept={onAccept}
          onCancel={close}
          loading={loading}
        />
      ) : (
        <Suspense fallback={null}>
          <BeneficiaryCardRejectDropdown
            id={beneficiary.id}
            onReject={onReject}
            onCancel={close}
            loading={loading}
          />
        </Suspense>
      )}
    </ReviewCard>
  );
};
