/*
 * Creates, changes, cancels and deletes the sessions of an event, and closes their registrations
 * early. The functions make their checks before they write to the session record, so a refusal
 * leaves it as it was. Moments are kept as UTC ISO texts, so comparing two texts compares the
 * moments. Places are given up through removeTickets when prices change and through
 * cancelRegistrations when a whole session goes.
 */
import { randomUUID } from "node:crypto";
import type {
  GatheringSessionCreateInput,
  GatheringSessionUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { mailCancellation } from "./mails";
import { paidPlacesIn, placesIn, sessionsOf } from "./places";
import { excessPlaces, writePrice } from "./prices";
import { checkNotCancelled, eventOf } from "./read";
import type { GatheringRecord, GatheringSessionRecord, RegistrationRecord } from "./records";
import { cancelRegistrations, removeTickets, takesPaid } from "./withdraw";

const forbidden = () => new ApiError("gathering-session/forbidden-update", "Too late for this");

/**
 * Brings dates and texts to one UTC form of equal length, without which the text comparisons below
 * would not follow time. An invalid date makes toISOString throw.
 */
const iso = (moment: Date | string) => new Date(moment).toISOString();

/**
 * Expects moments that went through iso. Only the first broken rule is reported, in the order of
 * the list.
 */
const checkDates = ({
  sessionStart,
  sessionEnd,
  registrationStart,
  registrationEnd,
}: GatheringSessionRecord) => {
  // A session must last some time, while registrations may open and close at the same moment. They
  // may stay open during the session, until its end, but must open no later than it starts.
  const rules: [string, boolean][] = [
    ["sessionEnd", sessionEnd > sessionStart],
    ["registrationEnd", registrationEnd >= registrationStart && registrationEnd <= sessionEnd],
    ["registrationStart", registrationStart <= sessionStart],
  ];
  for (const [field, holds] of rules) if (!holds) throw validationError({ [field]: "isInOrder" });
};

/**
 * The count of taken places comes from the caller: 0 for a new session, what remains after
 * removals for a changed one. A null maximum skips both limits; a maximum of 10 with 12 taken is
 * refused.
 */
const checkSession = (session: GatheringSessionRecord, taken: number) => {
  checkDates(session);
  if (session.maxTicketCount !== null && session.maxTicketCount < 1)
    throw validationError({ maxTicketCount: "min" });
  if (session.maxTicketCount !== null && session.maxTicketCount < taken)
    throw new ApiError("gathering-session/invalid-max-ticket-count", "More places are taken");
  if (session.prices.length === 0) throw validationError({ prices: "arrayMinSize" });
};

const createSession = (
  context: Context,
  { id: gatheringId }: GatheringRecord,
  input: GatheringSessionCreateInput,
): GatheringSessionRecord => {
  // Prices start empty because writePrice needs the session itself; they are filled in just below,
  // before the check that wants at least one.
  const session: GatheringSessionRecord = {
    __typename: "GatheringSession",
    id: randomUUID(),
    gatheringId,
    name: input.name,
    address: null,
    customLocation: input.customLocation ?? null,
    sessionStart: iso(input.sessionStart),
    sessionEnd: iso(input.sessionEnd),
    registrationStart: iso(input.registrationStart),
    registrationEnd: iso(input.registrationEnd),
    maxTicketCount: input.maxTicketCount ?? null,
    cancelledAt: null,
    deletedAt: null,
    prices: [],
    registrations: [],
  };
  // Ids sent with the prices are dropped, so a new session does not carry ids chosen by the
  // caller.
  session.prices = input.prices.map(({ id: _id, ...price }) => writePrice(context, session, price));
  checkSession(session, 0);
  return session;
};

/** All of them or, when one is wrong, none. */
export const createSessions = (
  context: Context,
  gathering: GatheringRecord,
  inputs: GatheringSessionCreateInput[],
): GatheringSessionRecord[] => {
  checkNotCancelled(gathering);
  // The first map builds and checks the whole list before the second inserts anything. Merged into
  // one, a bad third input would leave two sessions stored.
  return inputs
    .map((input) => createSession(context, gathering, input))
    .map((session) => context.db.gatheringSessions.insert(session));
};

/**
 * With dryRun the checks run and the places to be lost are counted, but no place is removed, no
 * mail leaves and the returned session keeps its old values.
 */
export const updateSession = (
  context: Context,
  session: GatheringSessionRecord,
  input: GatheringSessionUpdateInput,
  dryRun: boolean,
) => {
  const gathering = eventOf(context, session);
  if (session.cancelledAt || gathering.cancelledAt) throw forbidden();
  const prices = input.prices?.map((price) => writePrice(context, session, price));
  // A copy, so that a failed check leaves the stored session alone. For the place and the maximum,
  // null clears the value and undefined keeps it; for the name and the dates both keep it.
  const changed: GatheringSessionRecord = {
    ...session,
    name: input.name ?? session.name,
    customLocation:
      input.customLocation === undefined ? session.customLocation : input.customLocation,
    maxTicketCount:
      input.maxTicketCount === undefined ? session.maxTicketCount : input.maxTicketCount,
    sessionStart: iso(input.sessionStart ?? session.sessionStart),
    sessionEnd: iso(input.sessionEnd ?? session.sessionEnd),
    registrationStart: iso(input.registrationStart ?? session.registrationStart),
    registrationEnd: iso(input.registrationEnd ?? session.registrationEnd),
    prices: prices ?? session.prices,
  };
  // Without new prices nobody loses a place, even if the maximum changes.
  const excess = prices ? excessPlaces(context, session, prices) : [];
  const cancelledTicketsCount = excess.reduce((sum, { quantity }) => sum + quantity, 0);
  // Places about to go do not count against the new maximum: with 12 held and 3 in excess, a
  // maximum of 9 passes and 8 is refused.
  checkSession(changed, placesIn(session, context.now()) - cancelledTicketsCount);

  const cancelledRegistrations: RegistrationRecord[] = [];
  if (!dryRun) {
    // Must be worked out before the removal below, since takesPaid reads the very registrations
    // that removeTickets changes.
    const refunded = new Set(
      excess.filter((one) => takesPaid(session, one, context.now())).map(({ userId }) => userId),
    );
    for (const one of excess)
      cancelledRegistrations.push(...removeTickets(session, one, context.now()));
    // The set gives one mail per person, even to somebody who loses places at several prices.
    for (const userId of new Set(excess.map((one) => one.userId)))
      mailCancellation(context, gathering, {
        userIds: [userId],
        what: `la session « ${session.name} » a changé et certaines de vos places ont été annulées.`,
        isPaid: refunded.has(userId),
      });
    // The copy still points at the list of registrations from before the removal. Without this
    // override the emptied registrations would come back.
    Object.assign(session, { ...changed, registrations: session.registrations });
  }
  // The list holds only registrations left without tickets, while the count is of places, so the
  // two can differ. In a dry run the list is empty and the count still tells what would go.
  return { gatheringSession: session, cancelledRegistrations, cancelledTicketsCount };
};

const checkNotLast = (context: Context, session: GatheringSessionRecord) => {
  // Sessions cancelled earlier do not count as others, so one that takes place must remain.
  const others = sessionsOf(context, eventOf(context, session)).filter(
    ({ id, cancelledAt }) => id !== session.id && !cancelledAt,
  );
  if (others.length === 0)
    throw new ApiError("gathering-session/cannot-cancel-last", "The event's last session");
};

/** Ends the places of everybody; whoever has paid must have been refunded first. */
const releasePlaces = (context: Context, session: GatheringSessionRecord) => {
  if (paidPlacesIn(session, context.now()) > 0)
    throw new ApiError("gathering/paid-tickets", "Paid places must be taken back first");
  // Naming the session matters: by default cancelRegistrations empties all sessions of the event.
  cancelRegistrations(context, eventOf(context, session), {
    userIds: session.registrations.map(({ userId }) => userId),
    sessions: [session],
    what: `la session « ${session.name} » n’aura pas lieu : vos places sont annulées.`,
  });
};

export const cancelSession = (context: Context, session: GatheringSessionRecord) => {
  // A session that is under way can still be cancelled; one that has ended cannot.
  if (session.cancelledAt || session.sessionEnd < context.now().toISOString()) throw forbidden();
  checkNotLast(context, session);
  // Comes before the date is set: when paid places make it throw, the session stays uncancelled.
  releasePlaces(context, session);
  session.cancelledAt = context.now().toISOString();
  return { gatheringSession: session };
};

/** What took place keeps its people in the records; a session to come gives their places back. */
export const deleteSession = (context: Context, session: GatheringSessionRecord) => {
  if (sessionsOf(context, eventOf(context, session)).length === 1)
    throw new ApiError("gathering-session/cannot-delete-last", "The event's last session");
  // A session under way counts as still to come, so paid places block its deletion too.
  if (session.sessionEnd > context.now().toISOString()) releasePlaces(context, session);
  session.deletedAt = context.now().toISOString();
  return { gatheringSession: session };
};

export const stopRegistrations = (context: Context, session: GatheringSessionRecord) => {
  const now = context.now().toISOString();
  if (session.cancelledAt || now < session.registrationStart || now > session.registrationEnd)
    throw forbidden();
  // The new end lies between the old start and the old end, so the order that checkDates asks for
  // still holds.
  session.registrationEnd = now;
  return { gatheringSession: session };
};
