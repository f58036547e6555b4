import type { GatheringSessionCartCtaFragment } from "./TicketSelection.generated";

/** One price of a session, with how many places at it the person wants. */
export interface GatheringCartTicketState {
  priceId: string;
  /** In cents. */
  priceValue: number;
  /** How many the person may hold in all. */
  quotaMax: number;
  currentCount: number;
  /** Held already, paid or not. */
  ownedCount: number;
  name: string;
  /** Taken by everybody. */
  currentTicketCount: number;
  maxTicketCount: number | null;
  registrationEnd: Date;
}

type Places = Pick<
  GatheringCartTicketState,
  "currentTicketCount" | "maxTicketCount" | "ownedCount" | "quotaMax"
>;

/** How many more the person may take: below 0 when the rules became narrower since. */
export const ticketMaximum = (ticket: Places): number =>
  Math.min(
    (ticket.maxTicketCount ?? Infinity) - ticket.currentTicketCount,
    ticket.quotaMax - ticket.ownedCount,
  );

export const isFull = ({ maxTicketCount, currentTicketCount }: Places): boolean =>
  maxTicketCount !== null && maxTicketCount === currentTicketCount;

export const isTicketDisabled = (ticket: Places): boolean =>
  ticketMaximum(ticket) === 0 || isFull(ticket);

/** The wanted counts are cut to what is still possible. */
export const ticketRows = (
  { prices, viewerQuotas, viewerRegistrations, registrationEnd }: GatheringSessionCartCtaFragment,
  wanted: Partial<Record<string, number>> = {},
): GatheringCartTicketState[] => {
  const owned = viewerRegistrations.flatMap(({ tickets }) => tickets);
  return prices.map(({ id, name, price, ticketsCount, maxTicketCount }) => {
    const quota = viewerQuotas?.priceQuotas.find((one) => one.id === id);
    if (!quota) throw new Error("error viewerQuotas");
    const places = {
      quotaMax: quota.userQuota + quota.partnerQuota + quota.childrenQuota,
      ownedCount: owned.filter(({ priceId }) => priceId === id).length,
      currentTicketCount: ticketsCount,
      maxTicketCount,
    };
    return {
      ...places,
      priceId: id,
      priceValue: price,
      currentCount: Math.max(Math.min(wanted[id] ?? 0, ticketMaximum(places)), 0),
      name,
      registrationEnd,
    };
  });
};

export const chosenTickets = (tickets: readonly GatheringCartTicketState[]) =>
  tickets.filter(({ currentCount }) => currentCount > 0);

/** In cents. */
export const ticketsTotal = (tickets: readonly GatheringCartTicketState[]): number =>
  tickets.reduce((sum, { currentCount, priceValue }) => sum + currentCount * priceValue, 0);
