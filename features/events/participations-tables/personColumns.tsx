/*
 * Builds the name and mail columns for any table whose rows carry a person under node. The ids are
 * more than labels: useParticipationsList sends the id of its sort to the server as the field to
 * sort by.
 */
import type { TFunction } from "i18next";
import { MailAddress } from "../../../ui/text/MailAddress";
import { Text } from "../../../ui/text/Text";
import type { DataColumn } from "../../../ui/tables/columns";
import type { GatheringAdminParticipationsTableUserFragment } from "./ParticipationsTables.generated";

/**
 * Rows may hold more than this. The generic Row keeps their full type, so these columns can stand
 * beside others made for the same rows.
 */
interface PersonRow {
  node: GatheringAdminParticipationsTableUserFragment;
}

/** Who a row is about. */
export const personColumns = <Row extends PersonRow>(
  t: TFunction<"gathering", "components.adminParticipationsTable.table">,
): DataColumn<Row, "email" | "lastName">[] => [
  {
    id: "lastName",
    header: t("headers.name"),
    sortable: true,
    width: 130,
    maxWidth: 220,
    isMain: true,
    isCut: true,
    cell: ({ node }) => (
      <Text semibold>
        {node.lastName} {node.firstName}
      </Text>
    ),
  },
  {
    id: "email",
    header: t("headers.mail"),
    sortable: true,
    width: 224,
    maxWidth: 280,
    isCut: true,
    cell: ({ node }) => (
      <Text>
        <MailAddress>{node.email}</MailAddress>
      </Text>
    ),
  },
];
