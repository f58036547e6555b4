/*
 * Lists a user's beneficiaries in a pending and a processed group, and carries out the decisions
 * taken on their cards. An accept, reject or follow-up goes to decide with its kind, the
 * beneficiary and a function that runs the mutation. Accepting and rejecting are tracked once
 * their mutation has resolved; a follow-up isn't tracked here. The cards share the one isDeciding
 * flag, so they show as loading together. A rejection also hands decide's result back to the card,
 * while the other two discard it.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { RequestGroups } from "../review/RequestGroups";
import { useUserDecisions } from "../review/useUserDecisions";
import {
  useUserBeneficiariesViewAcceptMutation,
  useUserBeneficiariesViewBeneficiaryRejectFollowUpMutation,
  useUserBeneficiariesViewRejectMutation,
} from "./BeneficiariesReviewTab.generated";
import { BeneficiaryCard } from "./BeneficiaryCard";
import type { ReviewedBeneficiary } from "./reviewedBeneficiary";

interface UserBeneficiariesViewProps {
  beneficiaries: readonly ReviewedBeneficiary[];
}

/** The family that an employee has declared. */
export const UserBeneficiariesView = ({ beneficiaries }: UserBeneficiariesViewProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.beneficiaries.UserBeneficiariesView",
  });
  const { track } = useTracking();
  const { isDeciding, decide } = useUserDecisions("beneficiaries.UserBeneficiariesView");
  const [accept] = useUserBeneficiariesViewAcceptMutation();
  const [reject] = useUserBeneficiariesViewRejectMutation();
  const [followUp] = useUserBeneficiariesViewBeneficiaryRejectFollowUpMutation();

  return (
    <RequestGroups
      requests={beneficiaries}
      texts={{
        pending: t("pendingBeneficiaries"),
        processed: t("verifiedBeneficiaries"),
        emptyTitle: t("emptyState.title"),
        emptyMessage: t("emptyState.description"),
      }}
    >
      {(beneficiary) => {
        const { id: beneficiaryId, relationship, status } = beneficiary;
        // Runs after the awaited mutation, so a mutation that throws leaves no event. An
        // acceptance is sent as a_users_beneficiaries_approved.
        const trackOutcome = (outcome: "approved" | "rejected") =>
          track(`a_users_beneficiaries_${outcome}`, {
            beneficiaries_id: beneficiaryId,
            beneficiaries_type: relationship,
            beneficiaries_button: "user_detail",
          });
        // The key holds the status beside the id, so a decision turns `7 PENDING` into `7
        // REJECTED` and React mounts a new card without the old one's local state.
        return (
          <BeneficiaryCard
            // Closed again once it is decided.
            key={`${beneficiaryId} ${status}`}
            beneficiary={beneficiary}
            loading={isDeciding}
            onAccept={() =>
              void decide("accept", beneficiary, async () => {
                await accept({ variables: { beneficiaryId } });
                trackOutcome("approved");
              })
            }
            onReject={({ type: rejectedType, content: rejectedReason }) =>
              decide("reject", beneficiary, async () => {
                // A blank reason is left out of the input instead of being sent empty: type OTHER
                // without text gives an input with rejectedType alone.
                const input = { rejectedType, ...(rejectedReason && { rejectedReason }) };
                await reject({ variables: { beneficiaryId, input } });
                trackOutcome("rejected");
              })
            }
            onFollowUp={() =>
              void decide("followUp", beneficiary, () => followUp({ variables: { beneficiaryId } }))
            }
          />
        );
      }}
    </RequestGroups>
  );
};
