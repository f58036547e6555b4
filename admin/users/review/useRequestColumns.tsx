import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { DataColumn } from "../../../ui/tables/columns";
import { AdminUsersProofsTableDropdown } from "./AdminUsersProofsTableDropdown";
import { PersonName, type PersonNameProps } from "./PersonName";
import type { RequestFile } from "./requestFile";
import type { ReviewList } from "./useDecisions";

type Person = PersonNameProps["person"];

interface RequestColumns<Row, SortId extends string> {
  /** Whose texts. */
  view: ReviewList;
  /** By which the employees are sorted. */
  userId: SortId;
  /** What was handed in. */
  subject: {
    id: SortId;
    header: string;
    maxWidth?: number;
    cell: (row: Row) => ReactNode;
  };
  status: (row: Row) => ReactNode;
  reviewer: { header: string; of: (row: Row) => Person };
  filesOf: (row: Row) => readonly RequestFile[];
  actions: (row: Row) => ReactNode;
}

/** The columns of every list of requests: who handed in what, and what became of it. */
export const useRequestColumns = <
  Row extends { updatedAt: Date; user: Person },
  SortId extends string,
>({
  view,
  userId,
  subject,
  status,
  reviewer,
  filesOf,
  actions,
}: RequestColumns<Row, SortId>): DataColumn<
  Row,
  SortId | "reviewer" | "status" | "updatedAt"
>[] => {
  const { t } = useTranslation("adminUsers", { keyPrefix: `views.${view}.table` });
  return [
    {
      id: "updatedAt",
      header: t("header.date"),
      sortable: true,
      width: 88,
      cell: ({ updatedAt }) => (
        <span className="whitespace-nowrap">{t("row.date", { date: updatedAt })}</span>
      ),
    },
    {
      id: userId,
      isMain: true,
      header: t("header.user"),
      sortable: true,
      width: 155,
      maxWidth: 220,
      cell: ({ user }) => (
        <strong>
          <PersonName person={user} />
        </strong>
      ),
    },
    { ...subject, sortable: true, width: 155 },
    { id: "status", header: t("header.status"), sortable: true, width: 112, cell: status },
    {
      id: "reviewer",
      header: reviewer.header,
      sortable: true,
      width: 120,
      cell: (row) => <PersonName person={reviewer.of(row)} />,
    },
    {
      id: "files",
      header: t("header.files"),
      width: 108,
      cell: (row) => <AdminUsersProofsTableDropdown files={filesOf(row)} />,
    },
    { id: "action", header: t("header.actions"), width: 88, isActions: true, cell: actions },
  ];
};
