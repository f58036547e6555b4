import type { InvitedUserSession, TicketsPerSession } from "./participationAction";

/** The sessions that somebody joins, each with the prices held there and how many tickets of each. */
export const heldPrices = (
  sessions: readonly InvitedUserSession[],
  ticketsPerSession: TicketsPerSession,
) => {
  const tickets = ticketsPerSession.flatMap((one) => one.ticketsPerPrice);
  return sessions.map((session) => ({
    session,
    prices: session.prices.flatMap((price) => {
      const own = tickets.filter(({ priceId }) => priceId === price.id);
      const count = own.reduce((sum, { ticketCount }) => sum + ticketCount, 0);
      const paidCount = own.reduce((sum, { paidTicketCount }) => sum + paidTicketCount, 0);
      return count > 0 ? [{ ...price, count, paidCount }] : [];
    }),
  }));
};

/** Tickets that money was paid for. */
export const countPaid = (held: ReturnType<typeof heldPrices>): number =>
  held.flatMap(({ prices }) => prices).reduce((sum, price) => sum + price.paidCount, 0);
