/*
 * Lists the people of an event, both invited and taking part, for the screens and the export.
 * `participantsOf` joins the held registrations, grouped by person and session, with the event's
 * audience and gives each person a status. `invitedUsers` turns that into one edge for each
 * person, and `participantsTickets` into one line for each person, session and price. Both filter
 * first, then sort, then cut the page, so that the page is taken from the filtered list.
 */
import type {
  GatheringInvitedUserPaginationFilter,
  GatheringInvitedUserStatus,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import { pageOf, type PageArgs } from "../query/page";
import { sortRows } from "../query/sort";
import { textMatches } from "../query/text";
import { audienceOf, isActive } from "./invited";
import { heldRegistrations, priceOf, sessionsOf, ticketsOf } from "./places";
import type { GatheringRecord, GatheringSessionRecord, RegistrationRecord } from "./records";

export interface PeopleArgs extends PageArgs {
  filter?: GatheringInvitedUserPaginationFilter | null;
  sorter?: object | null;
}

interface Attendance {
  session: GatheringSessionRecord;
  registrations: RegistrationRecord[];
}

/**
 * `attendances` is empty exactly when the status is INVITED; the two registered statuses have at
 * least one.
 */
interface Participant {
  node: UserRecord;
  registrationStatus: GatheringInvitedUserStatus;
  attendances: Attendance[];
}

/**
 * These read `node` alone, which both the participants and the ticket lines carry, so one set of
 * fields sorts both lists.
 */
const userFields = {
  email: ({ node }: { node: UserRecord }) => node.email,
  firstName: ({ node }: { node: UserRecord }) => node.firstName,
  lastName: ({ node }: { node: UserRecord }) => node.lastName,
};

/** Who holds places, by person; each session is read once. */
const attendancesAt = (context: Context, gathering: GatheringRecord) => {
  const byUser = new Map<string, Attendance[]>();
  for (const session of sessionsOf(context, gathering)) {
    for (const registration of heldRegistrations(session, context.now())) {
      const own = byUser.get(registration.userId) ?? [];
      byUser.set(registration.userId, own);
      // Somebody can hold several registrations in one session. They are gathered under a single
      // attendance, so the session isn't listed twice for that person.
      const known = own.find((attendance) => attendance.session === session);
      if (known) known.registrations.push(registration);
      else own.push({ session, registrations: [registration] });
    }
  }
  return byUser;
};

/** Everybody invited, and those who take part although they no longer are. */
export const participantsOf = (context: Context, gathering: GatheringRecord): Participant[] => {
  const byUser = attendancesAt(context, gathering);
  const isChosen = audienceOf(context, gathering, gathering.access);
  // Starts from all users rather than the audience, because people who no longer belong to it must
  // still appear while they hold places. The order is that of the users, not of the registrations.
  return context.db.users.all().flatMap((node): Participant[] => {
    const attendances = byUser.get(node.id) ?? [];
    const isTargeted = isChosen(node);
    // Places come before activity: somebody deactivated who holds a place stays in the list, as
    // REGISTERED if the access still chooses them. Without a place, the same person is left out.
    if (attendances.length > 0) {
      const registrationStatus = isTargeted ? "REGISTERED" : "REGISTERED_NOT_TARGETED";
      return [{ node, attendances, registrationStatus }];
    }
    return isTargeted && isActive(context, node)
      ? [{ node, attendances, registrationStatus: "INVITED" }]
      : [];
  });
};

const matchesSearch = ({ firstName, lastName, email }: UserRecord, search?: string | null) =>
  !search || textMatches([firstName, lastName, email], search);

/**
 * No ids, or an empty list, means no restriction. With ids, a person without attendances doesn't
 * match.
 */
const joinsOneOf = (attendances: Attendance[], sessionIds?: string[] | null) =>
  !sessionIds?.length || attendances.some(({ session }) => sessionIds.includes(session.id));

const invitedEdge = ({ node, attendances, registrationStatus }: Participant) => {
  const registrations = attendances.flatMap((attendance) => attendance.registrations);
  // `toSorted` compares as text, which puts ISO dates in order of time, so `waits[0]` below is the
  // oldest pending one. Without pending registrations it is undefined and becomes null.
  const waits = registrations
    .filter(({ status }) => status === "PENDING")
    .map(({ updatedAt }) => updatedAt)
    .toSorted();
  return {
    cursor: node.id,
    node,
    registrationStatus,
    ticketCount: ticketsOf(registrations).length,
    ticketsPerSession: attendances.map(({ session, registrations: own }) => ({
      sessionId: session.id,
      ticketCount: ticketsOf(own).length,
      ticketsPerPrice: session.prices.flatMap(({ id: priceId }) => {
        // Prices without tickets are left out. With prices A and B and two tickets at A, the
        // session shows the single entry A with 2.
        const ticketCount = ticketsOf(own, priceId).length;
        return ticketCount > 0 ? [{ priceId, ticketCount }] : [];
      }),
    })),
    sessions: attendances.map(({ session }) => session),
    hasPendingPayment: waits.length > 0,
    pendingPaymentStart: waits[0] ?? null,
  };
};

export const invitedUsers = (context: Context, gathering: GatheringRecord, args: PeopleArgs) => {
  const everyone = participantsOf(context, gathering);
  const { search, registration } = args.filter ?? {};
  // The status must match exactly: asking for REGISTERED leaves out REGISTERED_NOT_TARGETED,
  // unlike in `participantsTickets`. A person who joined one of the wanted sessions is kept with
  // all their sessions.
  const found = everyone.filter(
    ({ node, registrationStatus, attendances }) =>
      matchesSearch(node, search) &&
      (!registration ||
        (registration.registrationStatus === registrationStatus &&
          joinsOneOf(attendances, registration.registeredSessionIds))),
  );
  const page = pageOf(sortRows(found, args.sorter, userFields), args);
  // The flag about people outside the audience looks at everyone, so a search or another page
  // doesn't change it.
  return {
    totalCount: page.totalCount,
    hasNotTargetedRegisteredUser: everyone.some(
      ({ registrationStatus }) => registrationStatus === "REGISTERED_NOT_TARGETED",
    ),
    edges: page.nodes.map(invitedEdge),
  };
};

/** The places of all who take part: one line for each person, session and price. */
export const participantsTickets = (
  context: Context,
  gathering: GatheringRecord,
  args: PeopleArgs,
) => {
  const { search, registration } = args.filter ?? {};
  // Those who are no longer invited take part all the same.
  const isWanted = ({ registrationStatus }: Participant) =>
    !registration ||
    registration.registrationStatus === registrationStatus ||
    registration.registrationStatus === "REGISTERED";
  // People without places give no line, so asking for INVITED gives an empty list. Two tickets at
  // A and one at B in a session give two lines, with counts 2 and 1. Sessions are filtered one by
  // one, so the others of the same person are dropped. `updatedAt` is the latest among the
  // registrations that hold a ticket at that price, and a price that isn't found shows an empty
  // name and 0.
  const lines = participantsOf(context, gathering)
    .filter((one) => isWanted(one) && matchesSearch(one.node, search))
    .flatMap(({ node, attendances }) =>
      attendances
        .filter((one) => joinsOneOf([one], registration?.registeredSessionIds))
        .flatMap(({ session, registrations }) =>
          [...new Set(ticketsOf(registrations).map(({ priceId }) => priceId))].map((priceId) => ({
            cursor: `${node.id} ${session.id} ${priceId}`,
            node,
            session,
            priceId,
            priceName: priceOf(session, priceId)?.name ?? "",
            price: priceOf(session, priceId)?.price ?? 0,
            ticketCount: ticketsOf(registrations, priceId).length,
            updatedAt: registrations
              .filter(({ tickets }) => tickets.some((ticket) => ticket.priceId === priceId))
              .map(({ updatedAt }) => updatedAt)
              .toSorted()
              .at(-1),
          })),
        ),
    );
  // Paging counts lines, not people, so one person's lines can fall on two pages.
  const { totalCount, nodes } = pageOf(sortRows(lines, args.sorter, userFields), args);
  return { totalCount, edges: nodes };
};
