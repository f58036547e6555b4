import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { RequestDetail } from "../review/RequestDetail";
import type { AdminBeneficiaryProofTableRowExpansionFragment } from "./BeneficiariesReview.generated";

interface AdminBeneficiaryProofTableRowExpansionProps {
  beneficiary: AdminBeneficiaryProofTableRowExpansionFragment;
  onApprove: () => void;
  onReject: () => void;
  loading: boolean;
}

export const AdminBeneficiaryProofTableRowExpansion = ({
  beneficiary,
  onApprove,
  onReject,
  loading,
}: AdminBeneficiaryProofTableRowExpansionProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminBeneficiaryProofTableRowExpansion",
  });
  const { status, relationship, rejectedType, rejectedReason, unionDate } = beneficiary;
  useTrackOnMount("a_users_beneficiaries-profile_reviewed", {
    beneficiaries_id: beneficiary.id,
    beneficiaries_type: relationship,
    beneficiaries_status: status,
  });
  const day = (date: Date | null) => date && t("formattedDate", { date });
  const isChild = relationship === "CHILD";

  return (
    <RequestDetail
      outcome={
        <>
          {status === "ACCEPTED" && (
            <Alert color="success" variant="ghost">
              {t("approved")}
            </Alert>
          )}
          {status === "REJECTED" && (
            <Alert color="danger" variant="ghost" icon="CrossCircleOutline">
              {t("rejected")}{" "}
              <strong>
                {rejectedType && rejectedType !== "OTHER"
                  ? t(`rejectReason.${rejectedType}`)
                  : rejectedReason}
              </strong>
            </Alert>
          )}
        </>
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
      actions={
        status === "PENDING" && (
          <>
            <Button
              fluid
              color="success"
              iconLeft="CheckOutline"
              loading={loading}
              onClick={onApprove}
            >
              {t("approve")}
            </Button>
            <Button
              fluid
              color="danger"
              iconLeft="CrossOutline"
              loading={loading}
              onClick={onReject}
            >
              {t("reject")}
            </Button>
          </>
        )
      }
    />
  );
};
