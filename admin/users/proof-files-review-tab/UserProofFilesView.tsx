/*
 * Lists an employee's papers in groups and carries out the decisions made on their cards. Each
 * card reports a decision to `decide`, together with the paper and the mutation to run.
 * `isDeciding` is shared, so all cards show as loading while one decision is under way.
 */
import { Navigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { RequestGroups } from "../review/RequestGroups";
import { useUserDecisions } from "../review/useUserDecisions";
import { ProofFileCard } from "./ProofFileCard";
import {
  useUserProofFileApproveMutation,
  useUserProofFileRejectMutation,
} from "./ProofFilesReviewTab.generated";
import type { ReviewedProofFile } from "./reviewedProofFile";

interface UserProofFilesViewProps {
  proofFiles: readonly ReviewedProofFile[];
}

/** The papers that an employee has sent. */
export const UserProofFilesView = ({ proofFiles }: UserProofFilesViewProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.proofFiles.UserProofFilesView",
  });
  const { featureConfig } = useSelectedCompany();
  const { track } = useTracking();
  useTrackOnMount("a_users_proofs-validation-page-view");
  // The path given here is relative and points at the texts of this view.
  const { isDeciding, decide } = useUserDecisions("proofFiles.UserProofFilesView");
  const [approve] = useUserProofFileApproveMutation();
  const [reject] = useUserProofFileRejectMutation();

  // Stands after the hooks because React needs them called in the same order on every render. A
  // company without a proof files config is treated like one that has it switched off.
  if (proofFiles.length && !featureConfig.proofFilesConfig?.isEnabled)
    return <Navigate to="/admin/users/dashboard" replace ignoreBlocker />;
  return (
    <RequestGroups
      requests={proofFiles}
      texts={{
        pending: t("pendingProofs"),
        processed: t("verifiedProofs"),
        emptyTitle: t("emptyState.title"),
        emptyMessage: t("emptyState.description"),
      }}
    >
      {(proofFile) => {
        // The id is renamed to match the variable name that both mutations expect.
        const { id: proofFileId, status, name, proofFileCompanyConfig } = proofFile;
        // A new status changes the key, so React mounts a fresh card whose panel state starts
        // over. Accepting discards the promise with `void`, while rejecting returns what `decide`
        // gives so the form can follow it. The rejection is tracked after its mutation was
        // awaited, so one that throws isn't counted. The mutation gets just the text; the reason's
        // code goes to tracking alone.
        return (
          <ProofFileCard
            // Closed again once it is decided.
            key={`${proofFileId} ${status}`}
            proofFile={proofFile}
            loading={isDeciding}
            onAccept={() =>
              void decide("accept", proofFile, () => approve({ variables: { proofFileId } }))
            }
            onReject={(rejectReason, type) =>
              decide("reject", proofFile, async () => {
                await reject({ variables: { proofFileId, rejectReason } });
                track("a_users_proofs-validation_rejected", {
                  proof_id: proofFileId,
                  proof_button: "user_detail",
                  proof_name: name,
                  proof_type: proofFileCompanyConfig.name,
                  reason_rejection: type,
                });
              })
            }
          />
        );
      }}
    </RequestGroups>
  );
};
