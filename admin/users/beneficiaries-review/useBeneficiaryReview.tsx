/*
 * Accepts or rejects a beneficiary for the review list and tells the administrator how it went.
 * Both functions give decide the beneficiary, the kind of decision, the work to do and a way to
 * show an error. The work runs in a fixed order: track the decision, await the mutation, then
 * confirm with a toast. A mutation that throws therefore skips the confirmation and leaves the
 * error to decide. The source passed in says where the decision was taken and ends up in the
 * tracking event.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { tellFailure } from "../../../core/errors/tellFailure";
import type { BeneficiaryRejectedType } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import type { Rejection } from "../review/rejectSchema";
import { useDecisions, type DecisionSource } from "../review/useDecisions";
import {
  useAdminBeneficiaryProofsViewAcceptMutation,
  useAdminBeneficiaryProofsViewRejectMutation,
  type AdminBeneficiaryProofFragment,
} from "./BeneficiariesReview.generated";

/** The decisions on beneficiaries. Both tell whether the question is settled. */
export const useBeneficiaryReview = () => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminBeneficiaryProofsView" });
  const { track } = useTracking();
  const { decidingId, decide } = useDecisions("AdminBeneficiaryProofsView");
  const [accept] = useAdminBeneficiaryProofsViewAcceptMutation();
  const [reject] = useAdminBeneficiaryProofsViewRejectMutation();

  const showError = (error: unknown) => tellFailure(t("toast.error"), error);
  const report = (
    { id, relationship }: AdminBeneficiaryProofFragment,
    outcome: "approved" | "rejected",
    source: DecisionSource,
  ) =>
    track(`a_users_beneficiaries_${outcome}`, {
      beneficiaries_id: id,
      beneficiaries_type: relationship,
      beneficiaries_button: source,
    });
  // The toast names the employee who declared the beneficiary, not the beneficiary.
  const confirm = ({ user }: AdminBeneficiaryProofFragment, outcome: "approve" | "reject") =>
    toast.success(
      <Translation
        i18nKey={`adminUsers:views.AdminBeneficiaryProofsView.toast.${outcome}`}
        values={{ name: `${user.firstName} ${user.lastName}` }}
      />,
    );

  // decidingId comes from the same useDecisions call that runs both decisions, so it covers
  // approvals and rejections alike.
  return {
    decidingId,
    approve: (beneficiary: AdminBeneficiaryProofFragment, source: DecisionSource) =>
      decide(
        beneficiary,
        "accept",
        async () => {
          // Tracked before the request, so an acceptance that then fails is counted too.
          report(beneficiary, "approved", source);
          await accept({ variables: { beneficiaryId: beneficiary.id } });
          confirm(beneficiary, "approve");
        },
        showError,
      ),
    reject: (
      beneficiary: AdminBeneficiaryProofFragment,
      source: DecisionSource,
      { type: rejectedType, content: rejectedReason }: Rejection<BeneficiaryRejectedType>,
    ) =>
      decide(
        beneficiary,
        "reject",
        async () => {
          report(beneficiary, "rejected", source);
          // A blank reason is left out, so the input then holds rejectedType alone.
          const input = { rejectedType, ...(rejectedReason && { rejectedReason }) };
          await reject({ variables: { beneficiaryId: beneficiary.id, input } });
          confirm(beneficiary, "reject");
        },
        showError,
      ),
  };
};
