/*
 * Takes places away from people, either some places at a price or all that they hold in given
 * sessions. withdraw checks a whole request before it changes anything, then uses takesPaid,
 * removeTickets and a mail for each line. Registrations are changed in place on the session
 * record, so whether money is due must be asked before the removal.
 */
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { heldRegistrations, priceOf, sessionsOf, ticketsOf } from "./places";
import { eventOf, isHost, seenSession, viewerOf } from "./read";
import type { GatheringRecord, GatheringSessionRecord, RegistrationRecord } from "./records";
import { mailCancellation } from "./mails";

interface Withdrawal {
  userId: string;
  priceId: string;
  quantity: number;
}

/** Whether money must go back: places that wait for a payment leave first. Ask before they are taken. */
export const takesPaid = (
  session: GatheringSessionRecord,
  { userId, priceId, quantity }: Withdrawal,
  now: Date,
): boolean => {
  // Only places beyond the waiting ones were paid for. At a price of 10 with 1 place waiting,
  // taking 1 gives false and taking 2 gives true. A free or unknown price gives false.
  const waiting = heldRegistrations(session, now, userId).filter(
    ({ status }) => status === "PENDING",
  );
  return (
    (priceOf(session, priceId)?.price ?? 0) > 0 && quantity > ticketsOf(waiting, priceId).length
  );
};

/** Takes the places out, those that wait for a payment first; what is left empty goes. */
export const removeTickets = (
  session: GatheringSessionRecord,
  { userId, priceId, quantity }: Withdrawal,
  now: Date,
): RegistrationRecord[] => {
  // Counts down across registrations: to take 3 from 2 waiting and 2 accepted places, both waiting
  // ones go, then one accepted. Asking for more than is held takes what there is without an error,
  // so callers check the quantity first.
  let left = quantity;
  // The sort works on a copy, so the session keeps its own order of registrations.
  const touched = heldRegistrations(session, now, userId).toSorted(
    (a, b) => Number(b.status === "PENDING") - Number(a.status === "PENDING"),
  );
  const emptied: RegistrationRecord[] = [];
  for (const registration of touched) {
    const kept = registration.tickets.filter((ticket) => {
      if (ticket.priceId !== priceId || left === 0) return true;
      left -= 1;
      return false;
    });
    // Registrations that lose nothing keep their status and date.
    if (kept.length === registration.tickets.length) continue;
    registration.tickets = kept;
    // Free and unknown prices both count as nothing to pay, and so does an empty list.
    const isPaid = kept.some((ticket) => priceOf(session, ticket.priceId)?.price);
    // Nothing is left to pay for, and the wait for a payment is not prolonged.
    if (!isPaid) registration.status = "ACCEPTED";
    if (registration.status === "ACCEPTED") registration.updatedAt = now.toISOString();
    if (kept.length === 0) emptied.push(registration);
  }
  // Compares by identity, which works because the emptied registrations are the session's own
  // objects. They are returned with no tickets left.
  session.registrations = session.registrations.filter((one) => !emptied.includes(one));
  return emptied;
};

const owned = (session: GatheringSessionRecord, { userId, priceId }: Withdrawal, now: Date) =>
  ticketsOf(heldRegistrations(session, now, userId), priceId).length;

/** People give back their own free places; paid ones are for their administrator to take back. */
export const withdraw = (
  context: Context,
  sessionId: string,
  input: Withdrawal[],
): GatheringSessionRecord => {
  const session = seenSession(context, sessionId);
  const gathering = eventOf(context, session);
  const now = context.now();
  const viewer = viewerOf(context);
  // The same price may stand on several lines.
  const lines = new Map<string, Withdrawal>();
  // Quantities are checked before they are added up, so a negative line cannot lower another. Two
  // lines of 2 and 1 for the same person and price become one of 3; checked apart, both would pass
  // for somebody who holds 2.
  for (const line of input) {
    const key = `${line.userId} ${line.priceId}`;
    if (line.quantity < 1) throw validationError({ quantity: "min" });
    lines.set(key, { ...line, quantity: line.quantity + (lines.get(key)?.quantity ?? 0) });
  }
  const isAdministration = isHost(context, gathering);
  for (const line of lines.values()) {
    const price = priceOf(session, line.priceId);
    // An unknown price and somebody else's places give the same error, so the answer does not tell
    // them apart.
    if (!price || (line.userId !== viewer.id && !isAdministration))
      throw new ApiError("gathering-session-price/not-found");
    if (price.price > 0 && !isAdministration)
      throw new ApiError(
        "gathering-session/paid-ticket",
        "An administrator takes paid places back",
      );
    // Administrators may still take places back after the end.
    if (!isAdministration && session.sessionEnd < now.toISOString())
      throw new ApiError("gathering-session/forbidden-update", "The session is over");
    if (line.quantity > owned(session, line, now))
      throw new ApiError("gathering-session/not-enough-ticket", "Not that many places held", {
        nbTicketLeft: owned(session, line, now),
      });
  }
  // Starts only once all lines have passed, so a refused line leaves the earlier ones untouched.
  for (const line of lines.values()) {
    // Asked before removeTickets, which takes away the waiting places this answer depends on.
    const isPaid = takesPaid(session, line, now);
    removeTickets(session, line, now);
    // Whoever removes their own places gets no mail about it.
    if (line.userId !== viewer.id)
      mailCancellation(context, gathering, {
        userIds: [line.userId],
        what: `votre administrateur a retiré ${line.quantity} de vos places pour « ${session.name} ».`,
        isPaid,
      });
  }
  return session;
};

/** Takes back all places that people hold in some sessions of an event. */
export const cancelRegistrations = (
  context: Context,
  gathering: GatheringRecord,
  {
    userIds,
    sessions = sessionsOf(context, gathering),
    what,
  }: {
    userIds: string[];
    /**
     * All sessions of the event when left out.
     */
    sessions?: GatheringSessionRecord[];
    /** Why, for the mail; otherwise it names the sessions. */
    what?: string;
  },
): RegistrationRecord[] => {
  // Callers may pass the same person several times, once per registration; the set keeps it to one
  // mail.
  const people = new Set(userIds);
  const cancelled = sessions.flatMap((session) => {
    const found = heldRegistrations(session, context.now()).filter(({ userId }) =>
      people.has(userId),
    );
    // Whole registrations leave the list with their tickets and status unchanged, which the mail
    // below still reads. Paid places are not refused here, so a caller that must keep them checks
    // beforehand, as releasePlaces does.
    session.registrations = session.registrations.filter((one) => !found.includes(one));
    return found.map((registration) => ({ registration, session }));
  });
  for (const userId of people) {
    const own = cancelled.filter(({ registration }) => registration.userId === userId);
    // No mail goes to people who held nothing, nor to the person who acts.
    if (own.length === 0 || userId === context.viewer?.id) continue;
    const names = new Set(own.map(({ session }) => `« ${session.name} »`));
    // Money counts as paid only for an ACCEPTED registration with a ticket that has a price; a
    // PENDING one was not paid yet.
    mailCancellation(context, gathering, {
      userIds: [userId],
      what: what ?? `votre participation à ${[...names].join(", ")} a été annulée.`,
      isPaid: own.some(
        ({ registration: { status, tickets }, session }) =>
          status === "ACCEPTED" && tickets.some(({ priceId }) => priceOf(session, priceId)?.price),
      ),
    });
  }
  return cancelled.map(({ registration }) => registration);
};
