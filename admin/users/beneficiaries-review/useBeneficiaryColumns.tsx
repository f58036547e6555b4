import { useTranslation } from "react-i18next";
import type { DataColumn } from "../../../ui/tables/columns";
import { AdminUsersProofsTableDropdown } from "../review/AdminUsersProofsTableDropdown";
import { AdminUsersProofTableChip } from "../review/AdminUsersProofTableChip";
import { DecisionButtons } from "../review/DecisionButtons";
import { PersonName } from "../review/PersonName";
import type { RowDecisions } from "../review/useRequestDecisions";
import type { AdminBeneficiaryProofFragment } from "./BeneficiariesReview.generated";
import type { beneficiaryColumns } from "./beneficiarySearch";

const reviewerOf = ({ status, acceptedBy, rejectedBy }: AdminBeneficiaryProofFragment) => {
  if (status === "PENDING") return null;
  return status === "ACCEPTED" ? acceptedBy : rejectedBy;
};

export const useBeneficiaryColumns = <Row extends AdminBeneficiaryProofFragment>({
  decidingId,
  onApprove,
  onReject,
}: RowDecisions<Row>): DataColumn<Row, (typeof beneficiaryColumns)[number]>[] => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "views.AdminBeneficiaryProofsView.table",
  });
  const { t: decision } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminBeneficiaryProofTableRowExpansion",
  });
  const relationship = (child: boolean) =>
    t(child ? "row.relationship.child" : "row.relationship.partner");

  return [
    {
      id: "updatedAt",
      header: t("header.date"),
      sortable: true,
      width: 104,
      cell: ({ updatedAt }) => (
        <span className="whitespace-nowrap">{t("row.date", { date: updatedAt })}</span>
      ),
    },
    {
      id: "user",
      isMain: true,
      header: t("header.user"),
      sortable: true,
      width: 155,
      cell: ({ user }) => (
        <strong>
          <PersonName person={user} />
        </strong>
      ),
    },
    {
      id: "beneficiary",
      header: t("header.beneficiaries"),
      sortable: true,
      width: 155,
      maxWidth: 260,
      cell: (beneficiary) => (
        <span className="block truncate">
          <PersonName person={beneficiary} /> ({relationship(beneficiary.relationship === "CHILD")})
        </span>
      ),
    },
    {
      id: "status",
      header: t("header.status"),
      sortable: true,
      width: 155,
      cell: ({ status }) => <AdminUsersProofTableChip status={status} />,
    },
    {
      id: "reviewer",
      header: t("header.reviewer"),
      sortable: true,
      width: 155,
      cell: (beneficiary) => <PersonName person={reviewerOf(beneficiary)} />,
    },
    {
      id: "files",
      header: t("header.files"),
      width: 120,
      cell: ({ proofsPagination }) => (
        <AdminUsersProofsTableDropdown files={proofsPagination.nodes} />
      ),
    },
    {
      id: "action",
      header: t("header.actions"),
      width: 88,
      cell: (beneficiary) =>
        beneficiary.status === "PENDING" && (
          <DecisionButtons
            acceptLabel={decision("approve")}
            rejectLabel={decision("reject")}
            loading={decidingId === beneficiary.id}
            onAccept={() => onApprove(beneficiary)}
            onReject={() => onReject(beneficiary)}
          />
        ),
    },
  ];
};
