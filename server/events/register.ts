/*
 * Takes places in a session for the person who asks, or throws an error that names the reason. The
 * viewer, session and gathering are looked up first, then the checks run in a row: open, invited,
 * sessions joined, tickets asked for, places left. wantedOf has to come before checkPlaces, which
 * relies on its map of known prices and summed quantities. The one write here is the push onto the
 * session's registrations at the end, so a refusal leaves no half-made entry behind.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { isInvited } from "./invited";
import { heldRegistrations, placesAt, placesIn, priceOf, sessionsOf, ticketsOf } from "./places";
import { quotaOf, quotaTotal } from "./quotas";
import { eventOf, seenSession, viewerOf } from "./read";
import type { GatheringRecord, GatheringSessionRecord, RegistrationRecord } from "./records";
import { isOpen, statusOf } from "./status";

export interface RegistrationInput {
  userId: string;
  tickets: { priceId: string; quantity: number }[];
}

const refuse = (code: string) => new ApiError(`gathering-session/${code}`);

const checkOpen = (
  context: Context,
  gathering: GatheringRecord,
  session: GatheringSessionRecord,
) => {
  if (statusOf(context, gathering) === "CANCELLED")
    throw refuse("cannot-register-to-cancelled-event");
  if (session.cancelledAt) throw refuse("cannot-register-to-cancelled-session");
  // An unpublished gathering gets the same refusal as a session outside its registration period,
  // so the error does not tell the two apart.
  if (!gathering.publishedAt || !isOpen(session, context.now()))
    throw refuse("cannot-register-outside-period");
};

const checkSessionsJoined = (
  context: Context,
  gathering: GatheringRecord,
  session: GatheringSessionRecord,
  userId: string,
) => {
  // The session asked for is left out, so someone may take more places where they already hold
  // some. With a maximum of 4, three other sessions pass and four are refused.
  const joined = sessionsOf(context, gathering).filter(
    (other) => other.id !== session.id && placesIn(other, context.now(), userId) > 0,
  );
  if (gathering.maxSessionPerUserCount && joined.length >= gathering.maxSessionPerUserCount)
    throw new ApiError("gathering/too-many-sessions", "As many sessions joined as one may");
};

/** Several lines of one price count together. */
const wantedOf = (session: GatheringSessionRecord, tickets: RegistrationInput["tickets"]) => {
  // Lines of 1 and 2 for one price become 3, so that the price's limit is held against the sum.
  const wanted = new Map<string, number>();
  for (const { priceId, quantity } of tickets) {
    if (!priceOf(session, priceId)) throw new ApiError("gathering-session-price/not-found");
    if (quantity < 1) throw validationError({ quantity: "min" });
    wanted.set(priceId, (wanted.get(priceId) ?? 0) + quantity);
  }
  if (wanted.size === 0) throw validationError({ tickets: "arrayMinSize" });
  return wanted;
};

/** Refuses more places than are left, and tells the tightest limit. */
const checkPlaces = (
  context: Context,
  gathering: GatheringRecord,
  session: GatheringSessionRecord,
  wanted: Map<string, number>,
) => {
  const viewer = viewerOf(context);
  const now = context.now();
  const held = heldRegistrations(session, now);
  const own = heldRegistrations(session, now, viewer.id);
  const total = [...wanted.values()].reduce((sum, quantity) => sum + quantity, 0);
  // A maximum of null or 0 means no limit. The result is negative when more is taken than the
  // maximum, hence the floor of 0 in the error below.
  const left = (max: number | null, taken: number) => (max ? max - taken : Infinity);

  // The gathering and the session must have room for all the tickets together, a price just for
  // its own quantity. With a quota of 2 and one ticket held, a price has at most 1 left for this
  // viewer.
  const limits = [
    { of: "gathering", total, left: left(gathering.maxTicketCount, placesAt(context, gathering)) },
    { of: "gathering-session", total, left: left(session.maxTicketCount, ticketsOf(held).length) },
    ...[...wanted].map(([priceId, quantity]) => {
      const price = priceOf(session, priceId);
      const quota = price ? quotaTotal(quotaOf(context, viewer, session, price)) : 0;
      return {
        of: "gathering-session-price",
        total: quantity,
        left: Math.min(
          left(price?.maxTicketCount ?? null, ticketsOf(held, priceId).length),
          quota - ticketsOf(own, priceId).length,
        ),
      };
    }),
  ];
  // Of several limits exceeded, the one with the fewest places left is told: wanting 3 with 2 left
  // in the gathering and 1 in the session reports the session and 1.
  const [tightest] = limits
    .filter((limit) => limit.total > limit.left)
    .toSorted((a, b) => a.left - b.left);
  if (tightest)
    throw new ApiError(`${tightest.of}/not-enough-ticket`, "Not enough places left", {
      nbTicketLeft: Math.max(tightest.left, 0),
    });
};

/**
 * Takes places for the viewer. Nothing is awaited between the check and the entry, so of two people
 * who want the last place one gets it.
 */
export const register = (
  context: Context,
  sessionId: string,
  { userId, tickets }: RegistrationInput,
): RegistrationRecord => {
  const viewer = viewerOf(context);
  if (userId !== viewer.id) throw new ApiError("user/not-found", "Only for oneself");
  const session = seenSession(context, sessionId);
  const gathering = eventOf(context, session);
  checkOpen(context, gathering, session);
  if (!isInvited(context, gathering, viewer)) throw refuse("user-not-targeted");
  checkSessionsJoined(context, gathering, session, viewer.id);
  const wanted = wantedOf(session, tickets);
  checkPlaces(context, gathering, session, wanted);

  // One paid price is enough to make the whole registration PENDING, the free tickets in it
  // included.
  const isPaid = [...wanted.keys()].some((priceId) => priceOf(session, priceId)?.price);
  const registration: RegistrationRecord = {
    __typename: "GatheringSessionRegistration",
    id: randomUUID(),
    userId,
    status: isPaid ? "PENDING" : "ACCEPTED",
    updatedAt: context.now().toISOString(),
    tickets: [...wanted].flatMap(([priceId, quantity]) =>
      Array.from({ length: quantity }, () => ({
        __typename: "GatheringSessionTicket" as const,
        id: randomUUID(),
        priceId,
      })),
    ),
  };
  session.registrations.push(registration);
  return registration;
};
