import type { ListedTickets } from "./participationAction";

/** The sessions that somebody joins, each with the prices held there and how many tickets of each. */
export const heldPrices = ({ sessions, ticketsPerSession, hasPendingPayment }: ListedTickets) => {
  const tickets = ticketsPerSession.flatMap((one) => one.ticketsPerPrice);
  return sessions.map((session) => ({
    session,
    prices: session.prices.flatMap((price) => {
      const own = tickets.filter(({ priceId }) => priceId === price.id);
      const count = own.reduce((sum, { ticketCount }) => sum + ticketCount, 0);
      return count > 0 ? [{ ...price, count, isPaid: price.price > 0 && !hasPendingPayment }] : [];
    }),
  }));
};

/** Tickets that money was paid for. */
export const countPaid = (held: ReturnType<typeof heldPrices>): number =>
  held
    .flatMap(({ prices }) => prices)
    .reduce((sum, { isPaid, count }) => sum + (isPaid ? count : 0), 0);
