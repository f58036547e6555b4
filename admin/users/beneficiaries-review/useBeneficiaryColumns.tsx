/*
 * Describes the columns of the beneficiary review table, filling the shared request columns with
 * what is particular to beneficiaries. The decision callbacks and each row's progress come from
 * the caller, so the buttons in a row act on the same state as the rest of the view.
 */
import { useTranslation } from "react-i18next";
import { AdminUsersProofTableChip } from "../review/AdminUsersProofTableChip";
import { DecisionButtons } from "../review/DecisionButtons";
import { PersonName } from "../review/PersonName";
import { useRequestColumns } from "../review/useRequestColumns";
import type { RowDecisions } from "../review/useRequestDecisions";
import type { AdminBeneficiaryProofFragment } from "./BeneficiariesReview.generated";

/**
 * Picks the administrator who took the decision: acceptedBy for ACCEPTED, rejectedBy for REJECTED.
 * A pending request has no reviewer and gives null.
 */
const reviewerOf = ({ status, acceptedBy, rejectedBy }: AdminBeneficiaryProofFragment) => {
  if (status === "PENDING") return null;
  return status === "ACCEPTED" ? acceptedBy : rejectedBy;
};

export const useBeneficiaryColumns = <Row extends AdminBeneficiaryProofFragment>({
  progressOf,
  onApprove,
  onReject,
}: RowDecisions<Row>) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "views.AdminBeneficiaryProofsView.table",
  });
  // The buttons take their words from the expanded row, so both places name the decisions alike.
  const { t: decision } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminBeneficiaryProofTableRowExpansion",
  });
  const relationship = (child: boolean) =>
    t(child ? "row.relationship.child" : "row.relationship.partner");

  // The ids user and beneficiary also stand in the column list of beneficiarySearch.
  return useRequestColumns<Row, "beneficiary" | "user">({
    view: "AdminBeneficiaryProofsView",
    userId: "user",
    subject: {
      id: "beneficiary",
      header: t("header.beneficiaries"),
      maxWidth: 260,
      cell: (beneficiary) => (
        <span>
          <PersonName person={beneficiary} /> ({relationship(beneficiary.relationship === "CHILD")})
        </span>
      ),
    },
    status: ({ status }) => <AdminUsersProofTableChip status={status} />,
    reviewer: { header: t("header.reviewer"), of: reviewerOf },
    filesOf: ({ proofsPagination }) => proofsPagination.nodes,
    // A decided row yields false, which React renders as nothing.
    actions: (beneficiary) =>
      beneficiary.status === "PENDING" && (
        <DecisionButtons
          acceptLabel={decision("approve")}
          rejectLabel={decision("reject")}
          {...progressOf(beneficiary)}
          onAccept={() => onApprove(beneficiary)}
          onReject={() => onReject(beneficiary)}
        />
      ),
  });
};
