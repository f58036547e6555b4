import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { errorText } from "../../../core/errors/errorText";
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

const toastKeys = { approved: "approve", rejected: "reject" } as const;

/** The decisions on beneficiaries. Both tell whether they were taken. */
export const useBeneficiaryReview = () => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminBeneficiaryProofsView" });
  const { track } = useTracking();
  const { decidingId, decide } = useDecisions("AdminBeneficiaryProofsView");
  const [accept] = useAdminBeneficiaryProofsViewAcceptMutation();
  const [reject] = useAdminBeneficiaryProofsViewRejectMutation();

  const showError = (error: unknown) => toast.error(`${t("toast.error")}: ${errorText(error)}`);
  const tell = (
    { id, relationship, user }: AdminBeneficiaryProofFragment,
    outcome: keyof typeof toastKeys,
    source: DecisionSource,
  ) => {
    track(`a_users_beneficiaries_${outcome}`, {
      beneficiaries_id: id,
      beneficiaries_type: relationship,
      beneficiaries_button: source,
    });
    toast.success(
      <Translation
        i18nKey={`adminUsers:views.AdminBeneficiaryProofsView.toast.${toastKeys[outcome]}`}
        values={{ name: `${user.firstName} ${user.lastName}` }}
      />,
    );
  };

  return {
    decidingId,
    approve: (beneficiary: AdminBeneficiaryProofFragment, source: DecisionSource) =>
      decide(
        beneficiary.id,
        async () => {
          await accept({ variables: { beneficiaryId: beneficiary.id } });
          tell(beneficiary, "approved", source);
        },
        showError,
      ),
    reject: (
      beneficiary: AdminBeneficiaryProofFragment,
      source: DecisionSource,
      { type: rejectedType, content: rejectedReason }: Rejection<BeneficiaryRejectedType>,
    ) =>
      decide(
        beneficiary.id,
        async () => {
          const input = { rejectedType, ...(rejectedReason && { rejectedReason }) };
          await reject({ variables: { beneficiaryId: beneficiary.id, input } });
          tell(beneficiary, "rejected", source);
        },
        showError,
      ),
  };
};
