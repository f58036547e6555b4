/*
 * Turns a beneficiary into the texts, fields and files of the shared request detail, for an opened
 * row of the review table. The decision callbacks and the loading and disabled flags pass straight
 * through, while the status settles here whether a decision can still be taken: approving and
 * rejecting are both open for PENDING alone. Opening the detail is also tracked, with the status
 * of that moment.
 */
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { RequestDetail } from "../review/RequestDetail";
import type { AdminBeneficiaryProofTableRowExpansionFragment } from "./BeneficiariesReview.generated";

/**
 * Translates the API's statuses into the outcomes of the detail view. PENDING has none yet, hence
 * undefined.
 */
const outcomes = { ACCEPTED: "approved", REJECTED: "rejected", PENDING: undefined } as const;

interface AdminBeneficiaryProofTableRowExpansionProps {
  beneficiary: AdminBeneficiaryProofTableRowExpansionFragment;
  onApprove: () => void;
  onReject: () => void;
  loading: boolean;
  disabled: boolean;
}

export const AdminBeneficiaryProofTableRowExpansion = ({
  beneficiary,
  ...decisions
}: AdminBeneficiaryProofTableRowExpansionProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminBeneficiaryProofTableRowExpansion",
  });
  // A known rejectedType is shown as its translated reason. For OTHER, or without a type, the
  // written rejectedReason is shown, which may be empty.
  const { status, relationship, rejectedType, rejectedReason, unionDate } = beneficiary;
  useTrackOnMount("a_users_beneficiaries-profile_reviewed", {
    beneficiaries_id: beneficiary.id,
    beneficiaries_type: relationship,
    beneficiaries_status: status,
  });
  // A missing date stays null instead of being formatted.
  const day = (date: Date | null) => date && t("formattedDate", { date });
  // Anything but CHILD is shown as a partner. The union date gets a row for partners, even when
  // its value is null, and none for children.
  const isChild = relationship === "CHILD";

  return (
    <RequestDetail
      texts={{
        approved: t("approved"),
        rejected: t("rejected"),
        approve: t("approve"),
        reject: t("reject"),
      }}
      outcome={outcomes[status]}
      reason={
        rejectedType && rejectedType !== "OTHER"
          ? t(`rejectReason.${rejectedType}`)
          : rejectedReason
      }
      fields={[
        { key: "firstName", label: t("field.firstName"), value: beneficiary.firstName },
        { key: "lastName", label: t("field.lastName"), value: beneficiary.lastName },
        { key: "birthDate", label: t("field.birthDate"), value: day(beneficiary.birthDate) },
        {
          key: "relationship",
          label: t("field.relationship"),
          value: t(isChild ? "relationship.child" : "relationship.partner"),
        },
        ...(isChild
          ? []
          : [{ key: "unionDate", label: t("field.unionDate"), value: day(unionDate) }]),
      ]}
      filesLabel={t("proofs", { count: beneficiary.proofsPagination.totalCount })}
      files={beneficiary.proofsPagination.nodes}
      canApprove={status === "PENDING"}
      canReject={status === "PENDING"}
      {...decisions}
    />
  );
};
