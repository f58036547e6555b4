import type { GatheringSessionPriceValue } from "../session-form/gatheringSessionFormValues";
import { copyPrice, emptyPrice } from "../session-form/newPrice";

/** The ticket that the editor is open on. */
export interface OpenTicket {
  index: number;
  /** It stood in the session before; otherwise cancelling leaves nothing of it. */
  isSaved: boolean;
  price: GatheringSessionPriceValue;
}

/** What the address of a session's form asks for. */
export interface TicketSearch {
  ticketIndex?: number | undefined;
  copyTicketIndex?: number | undefined;
  addPrice?: unknown;
}

/** The ticket to open at once; an address may be older than the tickets. */
export const ticketOfAddress = (
  { ticketIndex, copyTicketIndex, addPrice }: TicketSearch,
  prices: readonly GatheringSessionPriceValue[],
): OpenTicket | undefined => {
  const edited = ticketIndex === undefined ? undefined : prices[ticketIndex];
  if (edited && ticketIndex !== undefined)
    return { index: ticketIndex, isSaved: true, price: edited };
  const copied = copyTicketIndex === undefined ? undefined : prices[copyTicketIndex];
  if (copied) return { index: prices.length, isSaved: false, price: copyPrice(copied) };
  return addPrice === undefined
    ? undefined
    : { index: prices.length, isSaved: false, price: emptyPrice };
};
