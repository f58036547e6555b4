import type { ApolloClient } from "@apollo/client";
import { refetchShown } from "../../../core/graphql/refetchShown";

/** An event's own figures and its people follow what becomes of a session. */
export const refreshEvent = (client: ApolloClient) =>
  refetchShown(client, [
    "AdminDashboardGatheringIdRoute",
    "GatheringAdminInvitedUsersTable",
    "GatheringAdminParticipantsTicketsTable",
  ]);
