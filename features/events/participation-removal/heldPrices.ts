import type { InvitedUserSession, TicketsPerSession } from "./participationAction";

/** The sessions that somebody joins, each with the prices held there and how many tickets of each. */
export const heldPrices = (
  sessions: readonly InvitedUserSession[],
  ticketsPerSession: TicketsPerSession,
) => {
  const counts = new Map<string, number>();
  for (const { priceId, ticketCount } of ticketsPerSession.flatMap((one) => one.ticketsPerPrice))
    counts.set(priceId, (counts.get(priceId) ?? 0) + ticketCount);
  return sessions.map((session) => ({
    session,
    prices: session.prices.flatMap((price) => {
      const count = counts.get(price.id) ?? 0;
      return count > 0 ? [{ ...price, count }] : [];
    }),
  }));
};
