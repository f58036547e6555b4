import type {
  GatheringAdminParticipationsTableEntryFragment,
  GatheringAdminParticipationsTableUserFragment,
} from "../participations-tables/ParticipationsTables.generated";
import type { GatheringInvitedUserSessionFragment } from "./GatheringAdminParticipationsTableActionsCell.generated";

export type InvitedUserSession = GatheringInvitedUserSessionFragment;
export type TicketsPerSession = GatheringAdminParticipationsTableEntryFragment["ticketsPerSession"];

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
  /** Of them, those that money was paid for: the others wait for it, or are free. */
  paidCount: number;
}

export interface HeldParticipations extends OfEvent {
  sessions: readonly InvitedUserSession[];
  ticketsPerSession: TicketsPerSession;
  count: number;
}

/** What an administrator is about to take from somebody, once it is confirmed. */
export type ParticipationAction =
  | { action: "REMOVE_INVITATION"; payload: OfEvent }
  | { action: "REMOVE_PARTICIPATIONS"; payload: HeldParticipations }
  | { action: "REMOVE_SESSION_PARTICIPATIONS"; payload: HeldTickets }
  | { action: "REMOVE_TICKET"; payload: HeldTickets };
