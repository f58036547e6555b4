import i18next, { type TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import type { DataColumn } from "../../../ui/tables/columns";
import type { GatheringAdminParticipationsTableFragment } from "./ParticipationsTables.generated";
import { GatheringAdminParticipationsTableActionsCell } from "../participation-removal/GatheringAdminParticipationsTableActionsCell";
import type { ParticipationAction } from "../participation-removal/participationAction";
import type { RegistrationFilter } from "./participationsFilterSchema";
import {
  useGatheringAdminParticipantsTicketsTableQuery,
  type GatheringAdminParticipantsTicketsTableEntryFragment,
} from "./ParticipationsTables.generated";
import { ParticipationsTable } from "./ParticipationsTable";
import { personColumns } from "./personColumns";
import { useParticipationsList } from "./useParticipationsList";

interface ParticipantTicketsTableProps {
  gathering: GatheringAdminParticipationsTableFragment;
}

type SortId = "email" | "lastName" | "updatedAt";
const registered: RegistrationFilter = { registrationStatus: "REGISTERED" };

const columnsOf = (
  t: TFunction<"gathering", "components.adminParticipationsTable.table">,
  gathering: GatheringAdminParticipationsTableFragment,
  onActionClicked: (action: ParticipationAction) => void,
): DataColumn<GatheringAdminParticipantsTicketsTableEntryFragment, SortId>[] => [
  {
    id: "updatedAt",
    header: t("headers.date"),
    sortable: true,
    width: 104,
    maxWidth: 190,
    cell: ({ updatedAt }) => updatedAt.toLocaleString(i18next.language),
  },
  ...personColumns<GatheringAdminParticipantsTicketsTableEntryFragment>(t),
  {
    id: "session",
    header: t("headers.session"),
    width: 130,
    cell: ({ session }) => session.name,
  },
  { id: "ticket", header: t("headers.ticket"), width: 100, cell: ({ priceName }) => priceName },
  {
    id: "quantity",
    header: t("headers.quantity"),
    cell: ({ ticketCount }) => ticketCount || "-",
  },
  {
    id: "action",
    header: t("headers.action"),
    isActions: true,
    cell: ({ node, session, ...ticket }) => (
      <GatheringAdminParticipationsTableActionsCell
        gathering={gathering}
        user={node}
        sessionId={session.id}
        sessionName={session.name}
        priceId={ticket.priceId}
        priceName={ticket.priceName}
        price={ticket.price}
        ticketCount={ticket.ticketCount}
        onActionClicked={onActionClicked}
      />
    ),
  },
];

/** The tickets of those who take part: a line for each person, session and price. */
export const ParticipantTicketsTable = ({ gathering }: ParticipantTicketsTableProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.adminParticipationsTable.table",
  });
  const { t: tTabs } = useTranslation("gathering", {
    keyPrefix: "components.adminParticipationsTable.tabView",
  });
  const list = useParticipationsList<SortId>(gathering.id, {
    sort: { id: "updatedAt", direction: "DESC" },
    registration: registered,
  });
  const { data, previousData, loading, error, refetch } =
    useGatheringAdminParticipantsTicketsTableQuery({
      variables: list.variables,
      fetchPolicy: "no-cache",
    });
  const tickets = (data ?? previousData)?.gathering?.participantsTickets;

  return (
    <ParticipationsTable
      gathering={gathering}
      list={list}
      forcedFilter={registered}
      label={tTabs("participations")}
      columns={columnsOf(t, gathering, list.setAction)}
      rows={tickets?.edges ?? []}
      rowKey={({ cursor }) => cursor}
      totalCount={tickets?.totalCount}
      loading={loading}
      error={error}
      refetch={refetch}
    />
  );
};
