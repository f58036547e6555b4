/*
 * Gives a function that reads the event anew and compares what the person was shown with what the
 * server holds now. termsOf turns both versions of the session into text for the same chosen
 * tickets, and any difference in that text counts as a change.
 */
import { useApolloClient } from "@apollo/client/react";
import { GatheringCartViewDocument } from "../session-registration-block/SessionRegistrationBlock.generated";
import type { GatheringSessionCartCtaFragment } from "./TicketSelection.generated";
import { chosenTickets, type GatheringCartTicketState } from "./ticketRows";

type Tickets = readonly GatheringCartTicketState[];

/** What a person agrees to by registering. */
const termsOf = (session: GatheringSessionCartCtaFragment, tickets: Tickets) => {
  // Prices are looked up in the given session and not taken from the tickets. The same choice is
  // thus priced on both sides: 1200 shown and 1500 stored differ, while a new price of a ticket
  // nobody chose here does not count.
  const { sessionStart, sessionEnd, customLocation, address, prices } = session;
  const priceOf = (wanted: string) => prices.find(({ id }) => id === wanted)?.price;
  return JSON.stringify([
    [sessionStart, sessionEnd, customLocation, address?.formattedAddress],
    chosenTickets(tickets).map(({ priceId }) => priceOf(priceId)),
  ]);
};

/** Tells whether a session was moved, or its prices changed, since it was shown. It is shown anew. */
export const useHasChanged = (gatheringId: string) => {
  const client = useApolloClient();
  return async (shown: GatheringSessionCartCtaFragment, tickets: Tickets): Promise<boolean> => {
    // Goes to the server even if the event is cached, as a cached copy could be the very one on
    // screen. The answer is also written to the cache.
    const { data } = await client.query({
      query: GatheringCartViewDocument,
      variables: { gatheringId },
      fetchPolicy: "network-only",
    });
    const stored = data?.gathering?.sessions.find(({ id }) => id === shown.id);
    return stored !== undefined && termsOf(stored, tickets) !== termsOf(shown, tickets);
  };
};
