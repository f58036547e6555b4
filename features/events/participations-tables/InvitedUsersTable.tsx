import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import type { DataColumn } from "../../../ui/tables/columns";
import type { GatheringAdminParticipationsTableFragment } from "./ParticipationsTables.generated";
import { GatheringAdminParticipationsTableActionsCell } from "../participation-removal/GatheringAdminParticipationsTableActionsCell";
import type { ParticipationAction } from "../participation-removal/participationAction";
import { AnswerCell } from "./AnswerCell";
import { InvitedUserTicketsList } from "./InvitedUserTicketsList";
import {
  useGatheringAdminInvitedUsersTableQuery,
  type GatheringAdminParticipationsTableEntryFragment,
} from "./ParticipationsTables.generated";
import { ParticipationsTable } from "./ParticipationsTable";
import { personColumns } from "./personColumns";
import { useParticipationsList } from "./useParticipationsList";

interface InvitedUsersTableProps {
  gathering: GatheringAdminParticipationsTableFragment;
}

const columnsOf = (
  t: TFunction<"gathering", "components.adminParticipationsTable.table">,
  gathering: GatheringAdminParticipationsTableFragment,
  onActionClicked: (action: ParticipationAction) => void,
): DataColumn<GatheringAdminParticipationsTableEntryFragment, "email" | "lastName">[] => [
  ...personColumns<GatheringAdminParticipationsTableEntryFragment>(t),
  {
    id: "response",
    header: t("headers.response"),
    width: 130,
    cell: (entry) => <AnswerCell entry={entry} />,
  },
  {
    id: "sessions",
    header: t("headers.sessions"),
    cell: ({ sessions }) => sessions.length || "-",
  },
  {
    id: "participation",
    header: t("headers.participation"),
    cell: ({ ticketCount }) => ticketCount || "-",
  },
  {
    id: "action",
    header: t("headers.action"),
    width: 140,
    isActions: true,
    cell: (entry) => (
      <GatheringAdminParticipationsTableActionsCell
        gathering={gathering}
        user={entry.node}
        listed={entry}
        ticketCount={entry.ticketCount}
        onActionClicked={onActionClicked}
      />
    ),
  },
];

/** Everybody an event invites, with their answers; those who take part unfold to their tickets. */
export const InvitedUsersTable = ({ gathering }: InvitedUsersTableProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.adminParticipationsTable.table",
  });
  const { t: tTabs } = useTranslation("gathering", {
    keyPrefix: "components.adminParticipationsTable.tabView",
  });
  const list = useParticipationsList<"email" | "lastName">(gathering.id, {
    sort: { id: "lastName", direction: "ASC" },
    registration: undefined,
  });
  const { data, previousData, loading, error, refetch } = useGatheringAdminInvitedUsersTableQuery({
    variables: list.variables,
    fetchPolicy: "no-cache",
  });
  const people = (data ?? previousData)?.gathering?.invitedUsers;

  return (
    <ParticipationsTable
      gathering={gathering}
      list={list}
      label={tTabs("overview")}
      columns={columnsOf(t, gathering, list.setAction)}
      rows={people?.edges ?? []}
      rowKey={({ node }) => node.id}
      totalCount={people?.totalCount}
      loading={loading}
      error={error}
      refetch={refetch}
      hasDetail={({ ticketCount }) => ticketCount > 0}
      renderDetail={(entry) => (
        <InvitedUserTicketsList
          gatheringId={gathering.id}
          user={entry.node}
          listed={entry}
          onActionClicked={list.setAction}
        />
      )}
    />
  );
};
