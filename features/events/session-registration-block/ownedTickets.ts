/*
 * Counts a person's tickets in a session by price, merging the tickets of several registrations.
 */
import type { GatheringSessionUserDeleteTicketFragment } from "./SessionRegistrationBlock.generated";

export interface OwnedTickets {
  priceId: string;
  name: string;
  /**
   * The price of one ticket, not the sum for those owned.
   */
  amount: number;
  owned: number;
}

/** What a person holds in a session, by price in the session's order. */
export const ownedTickets = ({
  prices,
  viewerRegistrations,
}: Pick<
  GatheringSessionUserDeleteTicketFragment,
  "prices" | "viewerRegistrations"
>): OwnedTickets[] => {
  // Tickets a, a and b with prices in the order b, a, c give b with 1, then a with 2; c is
  // dropped.
  const tickets = viewerRegistrations.flatMap((registration) => registration.tickets);
  return prices
    .map(({ id, name, price }) => ({
      priceId: id,
      name,
      amount: price,
      owned: tickets.filter(({ priceId }) => priceId === id).length,
    }))
    .filter(({ owned }) => owned > 0);
};
