/*
 * Fits the shared reject dialog to proofs by giving it their reasons and flattening its answer to
 * one string: a type `OTHER` with the content "Too dark" becomes "Too dark", and `EXPIRED` without
 * content stays `EXPIRED`.
 */
import { RejectDialog } from "../review/RejectDialog";
import type { AdminUsersProofsRejectModalFragment } from "./ProofFilesReview.generated";
import { proofRejectReasons } from "./proofRejectReason";

interface AdminUsersProofsRejectModalProps {
  /** Opens the dialog. */
  proof: AdminUsersProofsRejectModalFragment | undefined;
  onCancel: () => void;
  /** Hears a code, or the administrator's own words. */
  onReject: (reason: string) => unknown;
  loading: boolean;
}

export const AdminUsersProofsRejectModal = ({
  proof,
  onReject,
  ...props
}: AdminUsersProofsRejectModalProps) => (
  <RejectDialog
    component="AdminUsersProofsRejectModal"
    reasons={proofRejectReasons}
    request={proof}
    onReject={({ type, content }) => onReject(content ?? type)}
    {...props}
  />
);
