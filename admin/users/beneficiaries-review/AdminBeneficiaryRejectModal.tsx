/*
 * Fits the shared rejection dialog to beneficiaries by giving it their rejection types and passing
 * the beneficiary on as the request. It has no state of its own: the parent sets the beneficiary
 * to open it and clears it to close it.
 */
import type { BeneficiaryRejectedType } from "../../../core/graphql/types.generated";
import { RejectDialog } from "../review/RejectDialog";
import type { Rejection } from "../review/rejectSchema";
import type { AdminBeneficiaryRejectModalFragment } from "./BeneficiariesReview.generated";
import { beneficiaryRejectedTypes } from "./beneficiaryRejectedTypes";

interface AdminBeneficiaryRejectModalProps {
  /** Opens the dialog. */
  beneficiary: AdminBeneficiaryRejectModalFragment | undefined;
  onCancel: () => void;
  onReject: (rejection: Rejection<BeneficiaryRejectedType>) => unknown;
  loading: boolean;
}

export const AdminBeneficiaryRejectModal = ({
  beneficiary,
  ...props
}: AdminBeneficiaryRejectModalProps) => (
  <RejectDialog
    component="AdminBeneficiaryRejectModal"
    reasons={beneficiaryRejectedTypes}
    request={beneficiary}
    {...props}
  />
);
