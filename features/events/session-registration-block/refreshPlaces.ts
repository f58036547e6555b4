import type { ApolloClient } from "@apollo/client";
import { refreshList } from "../../../core/graphql/refreshList";
import { GatheringEventIdViewDocument } from "../employee-event-page/EmployeeEventPage.generated";
import { GatheringCartViewDocument } from "./SessionRegistrationBlock.generated";

/**
 * Call it after places were taken or given back: the event, its tickets and the lists of events are
 * read anew. It never fails, as the change itself has been made.
 */
export const refreshPlaces = async (client: ApolloClient, gatheringId: string): Promise<void> => {
  const variables = { gatheringId };
  const anew = { variables, fetchPolicy: "network-only" } as const;
  await Promise.allSettled([
    client.query({ query: GatheringEventIdViewDocument, ...anew }),
    client.query({ query: GatheringCartViewDocument, ...anew }),
    refreshList(client, "gatheringPagination", "gatheringSessionPagination"),
  ]);
};
