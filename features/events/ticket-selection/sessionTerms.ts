import type { GatheringSessionCartCtaFragment } from "./TicketSelection.generated";
import { chosenTickets, type GatheringCartTicketState } from "./ticketRows";

/** What a person agrees to by registering: the time, the place, and the prices of their tickets. */
export const sessionTerms =
  (tickets: readonly GatheringCartTicketState[]) =>
  ({
    sessionStart,
    sessionEnd,
    customLocation,
    address,
    prices,
  }: GatheringSessionCartCtaFragment) => ({
    sessionStart,
    sessionEnd,
    customLocation,
    address: address?.formattedAddress,
    tickets: chosenTickets(tickets).map(({ priceId }) => ({
      priceId,
      price: prices.find(({ id }) => id === priceId)?.price,
    })),
  });
