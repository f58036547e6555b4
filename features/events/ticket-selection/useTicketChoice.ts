import { useState } from "react";
import type { GatheringSessionCartCtaFragment } from "./TicketSelection.generated";
import { ticketRows } from "./ticketRows";

/**
 * The tickets of a session and how many of each are wanted. A choice ends once the person's own
 * places have changed, here or in another tab; other people's places only limit it.
 */
export const useTicketChoice = (session: GatheringSessionCartCtaFragment) => {
  const held = session.viewerRegistrations
    .flatMap(({ tickets }) => tickets.map(({ id }) => id))
    .join();
  const [choice, setChoice] = useState<{ held: string; counts: Record<string, number> }>({
    held,
    counts: {},
  });
  const counts = choice.held === held ? choice.counts : {};
  return {
    tickets: ticketRows(session, counts),
    choose: (priceId: string, count: number) =>
      setChoice({ held, counts: { ...counts, [priceId]: count } }),
  };
};
