/*
 * Carries out the approval or rejection of a proof as a tracked event, a mutation and a success
 * toast, in that order. Both decisions pass these steps as a callback to the shared `decide`,
 * along with the proof, the kind of decision and one common error handler. `decidingId` is handed
 * on from the same hook.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { tellFailure } from "../../../core/errors/tellFailure";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import { showPaperIsUsed } from "../review/showPaperIsUsed";
import { useDecisions, type DecisionSource } from "../review/useDecisions";
import {
  useAdminUsersProofsViewApproveMutation,
  useAdminUsersProofsViewRejectMutation,
  type AdminUserProofFragment,
} from "./ProofFilesReview.generated";
import { toProofRejectReason } from "./proofRejectReason";

/**
 * Spelled out with its namespace, because `Translation` is given the full key and does not go
 * through the `t` below.
 */
const texts = "adminUsers:views.AdminUsersProofsView.toast";

/** The decisions on papers. Both tell whether the question is settled. */
export const useProofReview = () => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminUsersProofsView" });
  const { track } = useTracking();
  const { decidingId, decide } = useDecisions("AdminUsersProofsView");
  const [approve] = useAdminUsersProofsViewApproveMutation();
  const [reject] = useAdminUsersProofsViewRejectMutation();

  // A truthy answer from `showPaperIsUsed` holds back the general failure message, so that one
  // error is not reported twice.
  const showError = (error: unknown) => {
    if (!showPaperIsUsed(error)) tellFailure(t("toast.error"), error);
  };
  // Shared by both events, which keeps their properties alike; `source` records where the decision
  // was made.
  const propertiesOf = (proof: AdminUserProofFragment, source: DecisionSource) => ({
    proof_id: proof.id,
    proof_name: proof.name,
    proof_type: proof.proofFileCompanyConfig.name,
    proof_button: source,
  });

  return {
    decidingId,
    approve: (proof: AdminUserProofFragment, source: DecisionSource) =>
      decide(
        proof,
        "accept",
        async () => {
          // Sent before the mutation, so an approval that then fails has been tracked as well.
          track("a_users_proofs-validation_approved", propertiesOf(proof, source));
          // Must be awaited: if it rejects, the success toast is skipped and the error leaves the
          // callback.
          await approve({ variables: { proofFileId: proof.id } });
          toast.success(<Translation i18nKey={`${texts}.approve`} />);
        },
        showError,
      ),
    reject: (proof: AdminUserProofFragment, source: DecisionSource, rejectReason: string) =>
      decide(
        proof,
        "reject",
        async () => {
          // Analytics receive a code and not free text: "Too dark" is reported as `OTHER`, while
          // `EXPIRED` stays `EXPIRED`.
          track("a_users_proofs-validation_rejected", {
            ...propertiesOf(proof, source),
            reason_rejection: toProofRejectReason(rejectReason),
          });
          // The mutation, unlike the event, gets the reason word for word.
          await reject({
            variables: { proofFileId: proof.id, rejectReason },
          });
          toast.success(<Translation i18nKey={`${texts}.reject`} />);
        },
        showError,
      ),
  };
};
