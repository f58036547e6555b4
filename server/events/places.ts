import type { Context } from "../context";
import type { GatheringRecord, GatheringSessionRecord, RegistrationRecord } from "./records";

type Moment = Pick<Context, "db" | "now">;

/** How long places wait for their payment. */
const paymentTime = 60 * 60 * 1000;

export const isHeld = ({ status, updatedAt }: RegistrationRecord, now: Date): boolean =>
  status === "ACCEPTED" || Date.parse(updatedAt) + paymentTime > now.getTime();

/** Places that nobody paid for in time are free again without anyone's doing. */
export const heldRegistrations = (
  { registrations }: GatheringSessionRecord,
  now: Date,
  userId?: string,
): RegistrationRecord[] =>
  registrations.filter(
    (registration) =>
      (userId === undefined || registration.userId === userId) && isHeld(registration, now),
  );

export const ticketsOf = (registrations: RegistrationRecord[], priceId?: string) =>
  registrations.flatMap(({ tickets }) =>
    priceId === undefined ? tickets : tickets.filter((ticket) => ticket.priceId === priceId),
  );

/** Places taken in a session: all, or one person's. */
export const placesIn = (session: GatheringSessionRecord, now: Date, userId?: string): number =>
  ticketsOf(heldRegistrations(session, now, userId)).length;

export const priceOf = ({ prices }: GatheringSessionRecord, priceId: string) =>
  prices.find(({ id }) => id === priceId);

export const paidPlacesIn = (session: GatheringSessionRecord, now: Date): number =>
  ticketsOf(heldRegistrations(session, now)).filter(
    ({ priceId }) => (priceOf(session, priceId)?.price ?? 0) > 0,
  ).length;

export const sessionsOf = ({ db }: Pick<Moment, "db">, { id }: GatheringRecord) =>
  db.gatheringSessions.where(({ gatheringId, deletedAt }) => gatheringId === id && !deletedAt);

/** Places taken in all sessions of an event. */
export const placesAt = (moment: Moment, gathering: GatheringRecord, userId?: string): number =>
  sessionsOf(moment, gathering).reduce(
    (sum, session) => sum + placesIn(session, moment.now(), userId),
    0,
  );
