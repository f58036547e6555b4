import { useTranslation } from "react-i18next";
import type { DataColumn } from "../../../ui/tables/columns";
import { AdminUsersProofsTableDropdown } from "../review/AdminUsersProofsTableDropdown";
import { AdminUsersProofTableChip } from "../review/AdminUsersProofTableChip";
import { PersonName } from "../review/PersonName";
import type { RowDecisions } from "../review/useRequestDecisions";
import { AdminUsersProofsTableActions } from "./AdminUsersProofsTableActions";
import type { AdminUserProofFragment } from "./ProofFilesReview.generated";
import type { proofColumns } from "./proofSearch";
import { proofTypeText } from "./proofTypes";

export const useProofColumns = <Row extends AdminUserProofFragment>({
  decidingId,
  onApprove,
  onReject,
}: RowDecisions<Row>): DataColumn<Row, (typeof proofColumns)[number]>[] => {
  const { t } = useTranslation("adminUsers", { keyPrefix: "views.AdminUsersProofsView.table" });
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
      id: "userName",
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
      id: "companyConfig",
      header: t("header.type"),
      sortable: true,
      width: 155,
      cell: ({ proofFileCompanyConfig }) =>
        proofTypeText(proofFileCompanyConfig.name, t, "row.prooftypes"),
    },
    {
      id: "status",
      header: t("header.status"),
      sortable: true,
      width: 155,
      cell: ({ status, replacedAt }) => (
        <AdminUsersProofTableChip status={status} isReplaced={replacedAt !== null} />
      ),
    },
    {
      id: "reviewer",
      header: t("header.admin"),
      sortable: true,
      width: 155,
      cell: ({ reviewer }) => <PersonName person={reviewer} />,
    },
    {
      id: "files",
      header: t("header.files"),
      width: 120,
      cell: ({ files }) => <AdminUsersProofsTableDropdown files={files} />,
    },
    {
      id: "action",
      header: t("header.actions"),
      width: 88,
      cell: (proof) => (
        <AdminUsersProofsTableActions
          status={proof.status}
          loading={decidingId === proof.id}
          onApprove={() => onApprove(proof)}
          onReject={() => onReject(proof)}
        />
      ),
    },
  ];
};
