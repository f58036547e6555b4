/*
 * Answers the GraphQL fields of gatherings and their sessions, and the lists of them that hang on
 * a user or a company admin. Most fields are worked out at the time of asking from the records and
 * the context's clock, so counts and statuses are not stored and cannot go stale. The gathering
 * lists share one path: records are picked by a condition, sorted by soonestFirst, then handed to
 * listOf with the arguments and the computed fields of listFields. Fields about the viewer also
 * have to answer when nobody is signed in.
 */
import type { Context } from "../context";
import { pictureUrl } from "../files/resolvers";
import { deltaToHtml } from "../richText/deltaToHtml";
import { highlightOf } from "../highlights/highlights";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { isInvited } from "./invited";
import { mustBeReachable } from "./mustBeReachable";
import { invitedUsers, participantsTickets, type PeopleArgs } from "./participants";
import {
  heldRegistrations,
  paidPlacesIn,
  placesAt,
  placesIn,
  sessionsOf,
  ticketsOf,
} from "./places";
import { quotaOf } from "./quotas";
import { eventOf, hostedEvent, maySee } from "./read";
import type { GatheringRecord, GatheringSessionRecord } from "./records";
import { isOpen, sessionsInfo, sessionStatusOf, statusOf } from "./status";

/**
 * Gives a string even without a viewer, because the counting functions are called without a user
 * id to count everyone's places.
 */
const viewerId = ({ viewer }: Context) => viewer?.id ?? "";

/** What begins first comes first; what is over follows, the latest first. */
const byDate = (now: Date) => (a: GatheringSessionRecord, b: GatheringSessionRecord) => {
  // ISO strings in UTC sort in order of time, so the dates can be compared as text. A session that
  // ends at this very moment is not over yet.
  const at = now.toISOString();
  const [isOver, isOtherOver] = [a.sessionEnd < at, b.sessionEnd < at];
  if (isOver !== isOtherOver) return isOver ? 1 : -1;
  // On 10 June, sessions of 20, 3, 12 and 8 June come out as 12, 20, 8, 3.
  const order = a.sessionStart.localeCompare(b.sessionStart);
  return isOver ? -order : order;
};

/**
 * Values that the records do not hold themselves, given to listOf as functions so that they are
 * worked out from the gathering at hand.
 */
const listFields = (context: Context) => ({
  statuses: (gathering: GatheringRecord) => statusOf(context, gathering),
  // One open session is enough, even if the others are closed or full.
  isRegistrationOpened: (gathering: GatheringRecord) =>
    sessionsOf(context, gathering).some((session) => isOpen(session, context.now())),
  maxSessionEnd: (gathering: GatheringRecord) => sessionsInfo(context, gathering).maxSessionEnd,
});

const soonestFirst = (context: Context, gatherings: GatheringRecord[]) => {
  // The start is looked up once per gathering here, as the comparison below runs many times and
  // would otherwise go through the sessions again.
  const start = new Map(
    gatherings.map((one) => [one, sessionsInfo(context, one).minSessionStart ?? ""]),
  );
  return gatherings.toSorted((a, b) => (start.get(a) ?? "").localeCompare(start.get(b) ?? ""));
};

export const eventResolvers: Resolvers = {
  Query: {
    // An unknown id and a gathering that the viewer may not see both give null, so the answer does
    // not reveal that a hidden one exists.
    gathering: (_source, { gatheringId }: { gatheringId: string }, context) => {
      const gathering = context.db.gatherings.get(gatheringId);
      return gathering && maySee(context, gathering) ? gathering : null;
    },
  },

  User: {
    // The invitation is judged for the user whose field this is, not for the viewer. Cancelled
    // gatherings are not filtered out here.
    gatheringPagination: (user: UserRecord, args: ListArgs, context) =>
      listOf(
        soonestFirst(
          context,
          context.db.gatherings.where(
            (one) => one.publishedAt !== null && !one.deletedAt && isInvited(context, one, user),
          ),
        ),
        args,
        listFields(context),
      ),
    // Follows the places held rather than the invitation, so a session stays listed for someone
    // who registered and is no longer invited.
    gatheringSessionPagination: ({ id }: UserRecord, args: ListArgs, context) =>
      listOf(
        context.db.gatheringSessions
          .where(
            (session) =>
              !session.deletedAt &&
              !eventOf(context, session).deletedAt &&
              placesIn(session, context.now(), id) > 0,
          )
          .toSorted(byDate(context.now())),
        args,
        { statuses: (session) => sessionStatusOf(context, session) },
      ),
    hasMandatoryContactGatheringRegistrations: ({ id }: UserRecord, _args, context) =>
      mustBeReachable(context, id),
  },

  CompanyAdmin: {
    // The host is the sole condition, so gatherings not yet published are listed as well.
    gatheringPagination: ({ companyId }: { companyId: string }, args: ListArgs, context) =>
      listOf(
        soonestFirst(
          context,
          context.db.gatherings.where((one) => one.hostId === companyId),
        ),
        args,
        listFields(context),
      ),
  },

  Gathering: {
    status: (gathering: GatheringRecord, _args, context) => statusOf(context, gathering),
    cover: ({ coverId }: GatheringRecord, _args, { db }) => db.pictures.get(coverId) ?? null,
    coverURL: ({ coverId }: GatheringRecord, _args, context) => pictureUrl(context, coverId),
    descriptionHTML: ({ descriptionDelta }: GatheringRecord) => deltaToHtml(descriptionDelta),
    // An id whose file is gone adds nothing, which keeps undefined out of the list.
    attachments: ({ attachmentIds }: GatheringRecord, _args, { db }) =>
      attachmentIds.flatMap((id) => db.files.get(id) ?? []),
    isHighlighted: ({ id }: GatheringRecord, _args, { db }) =>
      highlightOf(db, { targetId: id, targetType: "GATHERING" }) !== undefined,
    currentTicketCount: (gathering: GatheringRecord, _args, context) =>
      placesAt(context, gathering),
    viewerTicketCount: (gathering: GatheringRecord, _args, context) =>
      placesAt(context, gathering, viewerId(context)),
    // True for someone who holds places without being invited, as when the access was narrowed
    // after they registered.
    viewerIsNotTargetedRegistered: (gathering: GatheringRecord, _args, context) =>
      context.viewer !== null &&
      placesAt(context, gathering, context.viewer.id) > 0 &&
      !isInvited(context, gathering, context.viewer),
    sessions: (gathering: GatheringRecord, _args, context) => sessionsOf(context, gathering),
    sessionsInfo: (gathering: GatheringRecord, _args, context) => sessionsInfo(context, gathering),
    // Takes just the id and gets the gathering from hostedEvent, as participantsTickets does, so
    // whatever that lookup refuses is refused for these lists of people too.
    invitedUsers: ({ id }: GatheringRecord, args: PeopleArgs, context) =>
      invitedUsers(context, hostedEvent(context, id), args),
    participantsTickets: ({ id }: GatheringRecord, args: PeopleArgs, context) =>
      participantsTickets(context, hostedEvent(context, id), args),
  },

  GatheringSession: {
    gathering: (session: GatheringSessionRecord, _args, context) => eventOf(context, session),
    // Looks at what the session offers, not at what was chosen: with prices of 0 and 1200 this is
    // true, while register accepts the free one at once.
    isPaid: ({ prices }: GatheringSessionRecord) => prices.some(({ price }) => price > 0),
    currentTicketCount: (session: GatheringSessionRecord, _args, { now }) =>
      placesIn(session, now()),
    currentPaidTicketCount: (session: GatheringSessionRecord, _args, { now }) =>
      paidPlacesIn(session, now()),
    viewerTicketCount: (session: GatheringSessionRecord, _args, context) =>
      placesIn(session, context.now(), viewerId(context)),
    viewerRegistrations: (session: GatheringSessionRecord, _args, context) =>
      heldRegistrations(session, context.now(), viewerId(context)),
    // The held registrations are gathered once and counted per price. The spread makes new
    // objects, so the count does not end up in the stored prices.
    prices: (session: GatheringSessionRecord, _args, { now }) => {
      const held = heldRegistrations(session, now());
      return session.prices.map((price) => ({
        ...price,
        ticketsCount: ticketsOf(held, price.id).length,
      }));
    },
    // Without a viewer or an invitation the quotas are zeros, but there is still one entry per
    // price, so a caller can match them by id. As `viewer` is a constant, testing isAsked also
    // tells the type checker that it is not null.
    viewerQuotas: (session: GatheringSessionRecord, _args, context) => {
      const { viewer } = context;
      const isAsked = viewer !== null && isInvited(context, eventOf(context, session), viewer);
      const none = { userQuota: 0, partnerQuota: 0, childrenQuota: 0 };
      return {
        priceQuotas: session.prices.map((price) => ({
          id: price.id,
          ...(isAsked ? quotaOf(context, viewer, session, price) : none),
        })),
      };
    },
  },
};
