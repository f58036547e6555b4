/*
 * Turns the search parameters into the ticket to open, keeps it in state, and then clears them
 * from the address.
 */
import { useSearch } from "@tanstack/react-router";
import { useEffect, useEffectEvent, useState } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";
import type { GatheringSessionPriceValue } from "../session-form/gatheringSessionFormValues";
import { ticketOfAddress } from "./openTicket";

/** Read once: the address then forgets it, so that a reload shows the session. */
export const useTicketOfAddress = (prices: readonly GatheringSessionPriceValue[]) => {
  const navigate = useNavigate();
  const search = useSearch({ strict: false });
  // The initializer runs on the first render alone, so the ticket outlives the cleared search and
  // later changes to prices.
  const [ticket] = useState(() => ticketOfAddress(search, prices));
  const isAsked = [search.ticketIndex, search.copyTicketIndex, search.addPrice].some(
    (value) => value !== undefined,
  );
  // Replaces the history entry, so that going back doesn't ask for the ticket again.
  const forget = useEffectEvent(
    () => void navigate({ to: ".", search: {}, replace: true, ignoreBlocker: true }),
  );
  useEffect(() => {
    if (isAsked) forget();
  }, [isAsked]);
  return ticket;
};
