import { Link } from "@tanstack/react-router";
import type { TFunction } from "i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import type { DataColumn } from "../../../ui/tables/columns";
import { Text } from "../../../ui/text/Text";
import type { NewsletterTableQuery } from "./NewsletterDashboard.generated";

export type NewsletterRow = NewsletterTableQuery["newsletterPagination"]["edges"][number]["node"];

export type NewsletterColumn =
  | "object"
  | "createdAt"
  | "updatedAt"
  | "sentAt"
  | "recipients"
  | "action";

type Texts = TFunction<"communication", "components.newsletterTable.columns">;

const recipientsOf = ({ cohort, recipientsPagination }: NewsletterRow) =>
  (recipientsPagination ?? cohort?.userPagination)?.totalCount ?? 0;

/** What the other columns say, for phones, which have no room for them. */
const Details = ({ t, row }: { t: Texts; row: NewsletterRow }) => {
  const moment = row.sentAt ? "sentAt" : "updatedAt";
  return (
    <Text type="note" as="div" className="text-neutral-medium">
      <p>{t(`${moment}.value`, { date: row[moment] })}</p>
      <p>{`${t("recipients.header")} : ${t("recipients.value", { count: recipientsOf(row) })}`}</p>
    </Text>
  );
};

interface RowActions {
  onDuplicate: (newsletterId: string) => void;
  onDelete: (newsletterId: string) => void;
}

/** In the order of the table, whichever of them a list shows. */
export const newsletterColumns = (
  t: Texts,
  isWide: boolean,
  { onDuplicate, onDelete }: RowActions,
): (DataColumn<NewsletterRow> & { id: NewsletterColumn })[] => [
  {
    id: "object",
    header: t("object.header"),
    width: 200,
    cell: (row) => (
      <>
        <Link
          to="/admin/relation/mail/$newsletterId"
          params={{ newsletterId: row.id }}
          className="font-semibold wrap-anywhere underline underline-offset-2 hover:text-primary-dark"
        >
          {row.subject}
        </Link>
        {row.author && (
          <Text type="note" className="text-neutral-medium">
            {t("object.createdBy", { author: `${row.author.firstName} ${row.author.lastName}` })}
          </Text>
        )}
        {!isWide && <Details t={t} row={row} />}
      </>
    ),
  },
  ...(["createdAt", "updatedAt", "sentAt"] as const).map((id) => ({
    id,
    header: t(`${id}.header`),
    width: 170,
    hidden: !isWide,
    cell: (row: NewsletterRow) => row[id] && t(`${id}.value`, { date: row[id] }),
  })),
  {
    id: "recipients",
    header: t("recipients.header"),
    width: 130,
    hidden: !isWide,
    cell: (row) => t("recipients.value", { count: recipientsOf(row) }),
  },
  {
    id: "action",
    header: "",
    width: 56,
    align: "end",
    isActions: "menu",
    cell: ({ id, subject, status }) => (
      <ActionsMenu
        align="end"
        trigger={
          <IconButton
            icon="EllipsisHorizontalOutline"
            size="small"
            label={t("actions.label", { subject })}
          />
        }
        items={[
          { label: t("actions.duplicate"), onSelect: () => onDuplicate(id) },
          ...(status === "DRAFT"
            ? [{ label: t("actions.delete"), onSelect: () => onDelete(id), destructive: true }]
            : []),
        ]}
      />
    ),
  },
];
