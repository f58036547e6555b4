/*
 * Shows the details of one paper in the expanded row of a table, by preparing everything for the
 * shared `RequestDetail`. Declared values, beneficiary and replacement date become one list of
 * fields, in that order, and the status decides on the outcome, the reason and the possible
 * decisions. Mounting the component records that the paper was looked at, with the status it has
 * at that moment.
 */
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { beneficiaryLine } from "../review/beneficiaryLine";
import { declaredValues, isDateText, valueText } from "../review/metadataEntries";
import { RequestDetail } from "../review/RequestDetail";
import type { AdminUsersProofTableRowExpansionFragment } from "./ProofFilesReview.generated";
import { toProofRejectReason } from "./proofRejectReason";

/**
 * Keys with a translated label. A declared value under another key is listed with the bare key as
 * its label.
 */
const labelled = new Set([
  "comment",
  "referenceTaxIncome",
  "sharesNumber",
  "familyQuotient",
  "issueDate",
  "salaryBand",
]);

/**
 * An undecided paper has no outcome. Each status is spelled out, so the lookup by `status` below
 * covers them all.
 */
const outcomes = {
  APPROVED: "approved",
  REJECTED: "rejected",
  PENDING: undefined,
  CREATED: undefined,
} as const;

interface AdminUsersProofTableRowExpansionProps {
  proofFile: AdminUsersProofTableRowExpansionFragment;
  onApprove: () => void;
  onReject: () => void;
  loading: boolean;
  disabled: boolean;
}

/**
 * What remains in `decisions` is the two callbacks, `loading` and `disabled`, passed on unchanged.
 */
export const AdminUsersProofTableRowExpansion = ({
  proofFile,
  ...decisions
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

  // The metadata may be absent altogether, which then counts as no reason given.
  const rejectReason = metadata?.rejectReason;
  // A function, so that the reason is worked out only for a rejected paper. Codes are translated,
  // and for OTHER the stored text itself is shown.
  const reasonText = () => {
    // Comes first so that a rejection without any reason gets a text of its own and is not taken
    // for one of the known codes.
    if (!rejectReason) return t("rejectReason.unknownReason");
    const reason = toProofRejectReason(rejectReason);
    return reason === "OTHER" ? valueText(rejectReason) : t(`rejectReason.${reason}`);
  };

  // A decision can be turned round here: an approved paper can still be rejected and a rejected
  // one approved. A pending paper allows both, a created one just approval. `reason` is false for
  // anything but a rejected paper. The beneficiary and replacement fields are spread from an empty
  // array when absent, so they leave no gap in the list.
  return (
    <RequestDetail
      texts={{
        approved: t("approved"),
        rejected: t("rejected"),
        approve: t("approve"),
        reject: t("reject"),
      }}
      outcome={outcomes[status]}
      reason={status === "REJECTED" && reasonText()}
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
      canApprove={status !== "APPROVED"}
      canReject={status === "PENDING" || status === "APPROVED"}
      {...decisions}
    />
  );
};
