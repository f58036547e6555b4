/*
 * Tells how a paper was decided and lists the values declared with it. The metadata is an open
 * record, so each entry becomes a cell whatever its key: known keys get a translated label, others
 * show the key itself. A beneficiary, if there is one, is added as the last cell. The reject
 * reason is worked out once and serves both the alert and its cell.
 */
import { useTranslation } from "react-i18next";
import { formatDate, isValidDate } from "../../../core/dates/dates";
import { Alert } from "../../../ui/feedback/Alert";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { toProofRejectReason } from "../proof-files-review/proofRejectReason";
import { beneficiaryLine } from "../review/beneficiaryLine";
import { valueText } from "../review/metadataEntries";
import type { ReviewedProofFile } from "./reviewedProofFile";

/** The declared values that have a name of their own. */
const proofFileMetadataLabelKeys = new Set([
  "referenceTaxIncome",
  "sharesNumber",
  "familyQuotient",
  "comment",
  "issueDate",
  "salaryBand",
  "rejectReason",
]);

/**
 * Only a string that parses as a date is formatted. An `issueDate` of any other kind falls back to
 * `valueText`, as the other keys do, instead of showing an invalid date.
 */
const shownValue = (key: string, value: unknown) =>
  key === "issueDate" && typeof value === "string" && isValidDate(value)
    ? formatDate(value, "L")
    : valueText(value);

/**
 * `metadata` can't be null here; the card renders this component only when there are entries.
 */
interface ProofFileCardMetadataProps extends Pick<ReviewedProofFile, "beneficiary" | "status"> {
  metadata: Record<string, unknown>;
  /** Undefined where nobody is known to have decided. */
  reviewerName: string | undefined;
}

/** How a paper's review has ended, and what the employee declared with it. */
export const ProofFileCardMetadata = ({
  metadata,
  status,
  beneficiary,
  reviewerName,
}: ProofFileCardMetadataProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.proofFiles.ProofFileCardMetadata",
  });
  // Chooses a sentence without a name when no reviewer is known: `approved` becomes
  // `approvedByNobody`. Both variants must exist in the translations for both outcomes.
  const outcome = (name: "approved" | "rejected") => (
    <Translation
      i18nKey={`users:userProfile.sections.proofFiles.ProofFileCardMetadata.${name}${reviewerName ? "" : "ByNobody"}`}
      values={{ reviewerName }}
    />
  );
  // The reasons are worded under the keys of the reject form, so a reason reads the same here as
  // where it was chosen.
  const { t: reasonText } = useTranslation("users", {
    keyPrefix: "userProfile.sections.proofFiles.ProofFileCardRejectDropdown.fields.type.reasons",
  });
  // The list of all papers keeps codes, this page whole texts.
  const reason = toProofRejectReason(metadata.rejectReason);
  // OTHER has no wording of its own that would say more, so the stored text is shown as it is;
  // other codes get their translated text.
  const rejectReason = reason === "OTHER" ? valueText(metadata.rejectReason) : reasonText(reason);
  // Spreading the metadata first keeps its own order. The keys double as React keys, so an entry
  // that is itself called `beneficiary` would clash with the added cell.
  const cells = [
    ...Object.entries(metadata).map(([key, value]) => ({
      key,
      label: proofFileMetadataLabelKeys.has(key) ? t(`types.${key}`) : key,
      value: key === "rejectReason" ? rejectReason : shownValue(key, value),
    })),
    ...(beneficiary
      ? [{ key: "beneficiary", label: t("beneficiary"), value: beneficiaryLine(beneficiary, t) }]
      : []),
  ];
  return (
    <>
      {status === "REJECTED" && (
        <Alert color="danger" icon="CrossOutline">
          {outcome("rejected")}
          <Text semibold>{rejectReason}</Text>
        </Alert>
      )}
      {status === "APPROVED" && (
        <Alert color="success" icon="CheckCircleOutline">
          {outcome("approved")}
        </Alert>
      )}
      <dl className="grid gap-x-6 gap-y-4 sm:grid-cols-2">
        {cells.map(({ key, label, value }) => (
          <div key={key} className="min-w-0">
            <Text as="dt" semibold>
              {label}
            </Text>
            <Text as="dd" className="wrap-anywhere whitespace-pre-line text-neutral-dark">
              {value}
            </Text>
          </div>
        ))}
      </dl>
    </>
  );
};
