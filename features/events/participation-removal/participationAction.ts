import type {
  GatheringAdminParticipationsTableEntryFragment,
  GatheringAdminParticipationsTableUserFragment,
} from "../participations-tables/ParticipationsTables.generated";

/** What somebody holds, as the list of those invited tells it. */
export type ListedTickets = Pick<
  GatheringAdminParticipationsTableEntryFragment,
  "sessions" | "ticketsPerSession" | "hasPendingPayment"
>;

export interface OfEvent {
  gatheringId: string;
  user: GatheringAdminParticipationsTableUserFragment;
}

/** Tickets that one person holds at one price of a session. */
export interface HeldTickets extends OfEvent {
  sessionId: string;
  sessionName: string;
  priceId: string;
  priceName: string;
  sessionPriceLabel: string;
  count: number;
  /** Money was paid for them: they are neither free nor wait for it. */
  isPaid: boolean;
}

export interface HeldParticipations extends OfEvent {
  listed: ListedTickets;
  count: number;
}

/** What an administrator is about to take from somebody, once it is confirmed. */
export type ParticipationAction =
  | { action: "REMOVE_INVITATION"; payload: OfEvent }
  | { action: "REMOVE_PARTICIPATIONS"; payload: HeldParticipations }
  | { action: "REMOVE_SESSION_PARTICIPATIONS"; payload: HeldTickets }
  | { action: "REMOVE_TICKET"; payload: HeldTickets };
