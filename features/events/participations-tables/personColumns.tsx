import type { TFunction } from "i18next";
import { Text } from "../../../ui/text/Text";
import type { DataColumn } from "../../../ui/tables/columns";
import type { GatheringAdminParticipationsTableUserFragment } from "./ParticipationsTables.generated";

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
    width: 150,
    maxWidth: 220,
    cell: ({ node }) => (
      <Text semibold className="truncate">
        {node.lastName} {node.firstName}
      </Text>
    ),
  },
  {
    id: "email",
    header: t("headers.mail"),
    sortable: true,
    width: 150,
    maxWidth: 240,
    cell: ({ node }) => <Text className="truncate">{node.email}</Text>,
  },
];
