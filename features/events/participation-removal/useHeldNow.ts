import { useGatheringAdminInvitedUsersTableQuery } from "../participations-tables/ParticipationsTables.generated";
import { heldPrices } from "./heldPrices";
import type { OfEvent } from "./participationAction";

/**
 * What somebody holds at this moment, once it is known: a list that has stood open for a while doesn't
 * know who has paid since, and their money would not be given back.
 */
export const useHeldNow = ({ gatheringId, user }: OfEvent) => {
  const { data, refetch } = useGatheringAdminInvitedUsersTableQuery({
    variables: { gatheringId, skip: 0, take: 10, filter: { search: user.email } },
    fetchPolicy: "no-cache",
  });
  const entry = data?.gathering?.invitedUsers.edges.find(({ node }) => node.id === user.id);
  const held = entry?.ticketCount ? heldPrices(entry) : undefined;
  return { held, count: entry?.ticketCount || undefined, readHeld: refetch };
};
