interface Price {
  id: string;
  name: string;
  price: number;
}

export interface HeldSession {
  id: string;
  viewerTicketCount: number;
  registrationEnd: Date;
  prices: readonly Price[];
  viewerRegistrations: readonly { tickets: readonly { priceId: string }[] }[];
}

export const heldSessions = <Session extends HeldSession>(sessions: readonly Session[]) =>
  sessions.filter(({ viewerTicketCount }) => viewerTicketCount > 0);

const ticketsOf = ({ viewerRegistrations }: HeldSession) =>
  viewerRegistrations.flatMap(({ tickets }) => tickets);

/** People give back free places themselves, as long as registrations are open. */
export const canWithdraw = (sessions: readonly HeldSession[], now: Date): boolean => {
  const free = new Set(
    heldSessions(sessions)
      .flatMap(({ prices }) => prices)
      .filter(({ price }) => price === 0)
      .map(({ id }) => id),
  );
  return sessions.some(
    (session) =>
      session.registrationEnd > now && ticketsOf(session).some(({ priceId }) => free.has(priceId)),
  );
};

/** A person's places in a session, counted by price in the order in which they were taken. */
export const placesByPrice = (session: HeldSession) => {
  const counts = new Map<string, number>();
  for (const { priceId } of ticketsOf(session)) counts.set(priceId, (counts.get(priceId) ?? 0) + 1);
  return [...counts].map(([priceId, count]) => ({
    priceId,
    count,
    price: session.prices.find(({ id }) => id === priceId),
  }));
};
