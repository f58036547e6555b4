import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { beneficiaryLine } from "../review/beneficiaryLine";
import { declaredValues, isDateText, valueText } from "../review/metadataEntries";
import { RequestDetail } from "../review/RequestDetail";
import type { AdminUsersProofTableRowExpansionFragment } from "./ProofFilesReview.generated";
import { toProofRejectReason } from "./proofRejectReason";

const labelled = new Set([
  "comment",
  "referenceTaxIncome",
  "sharesNumber",
  "familyQuotient",
  "issueDate",
  "salaryBand",
]);

interface AdminUsersProofTableRowExpansionProps {
  proofFile: AdminUsersProofTableRowExpansionFragment;
  onApprove: () => void;
  onReject: () => void;
  loading: boolean;
}

export const AdminUsersProofTableRowExpansion = ({
  proofFile,
  onApprove,
  onReject,
  loading,
}: AdminUsersProofTableRowExpansionProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminUsersProofTableRowExpansion",
  });
  const { id, name, status, metadata, beneficiary, replacedAt, files } = proofFile;
  useTrackOnMount("a_users_proofs-validation_reviewed", {
    proof_id: id,
    proof_name: name,
    proof_type: proofFile.proofFileCompanyConfig.name,
    proof_status: status,
  });

  const rejectReason = metadata?.rejectReason;
  const reasonText = () => {
    if (!rejectReason) return t("rejectReason.unknownReason");
    const reason = toProofRejectReason(rejectReason);
    return reason === "OTHER" ? valueText(rejectReason) : t(`rejectReason.${reason}`);
  };
  const isWaiting = status === "PENDING";
  const approve = (
    <Button
      fluid
      iconLeft="CheckOutline"
      loading={loading}
      onClick={onApprove}
      {...(isWaiting ? { color: "success" } : { variant: "stroke", color: "neutral" })}
    >
      {t("approve")}
    </Button>
  );
  const reject = (
    <Button
      fluid
      iconLeft="CrossOutline"
      loading={loading}
      onClick={onReject}
      {...(isWaiting ? { color: "danger" } : { variant: "stroke", color: "neutral" })}
    >
      {t("reject")}
    </Button>
  );

  return (
    <RequestDetail
      outcome={
        <>
          {status === "APPROVED" && (
            <Alert color="success" variant="ghost">
              {t("approved")}
            </Alert>
          )}
          {status === "REJECTED" && (
            <Alert color="danger" variant="ghost" icon="CrossCircleOutline">
              {t("rejected")} <strong>{reasonText()}</strong>
            </Alert>
          )}
        </>
      }
      fields={[
        ...declaredValues(metadata).map(([key, value]) => ({
          key,
          label: labelled.has(key) ? t(`field.${key}`) : key,
          value: isDateText(value) ? t("formattedDate", { date: value }) : valueText(value),
        })),
        ...(beneficiary
          ? [
              {
                key: "beneficiary",
                label: t("field.beneficiary"),
                value: beneficiaryLine(beneficiary, t),
              },
            ]
          : []),
        ...(replacedAt
          ? [
              {
                key: "replacedAt",
                label: t("field.replacedAt"),
                value: t("proofFileReplaced", { date: replacedAt }),
              },
            ]
          : []),
      ]}
      filesLabel={t("proofs", { count: files.length })}
      files={files}
      actions={
        <>
          {status !== "APPROVED" && approve}
          {(isWaiting || status === "APPROVED") && reject}
        </>
      }
    />
  );
};
