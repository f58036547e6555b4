/*
 * Holds the rules that decide what a session shows and whether a person may register, as pure
 * functions of the session and a given time. The components pass in the current time, so the rules
 * can be tested with a fixed one. The strings returned are parts of translation keys: renaming one
 * means renaming its text as well.
 */
import type { GatheringStatus } from "../../../core/graphql/types.generated";
import type { GatheringUserSessionBlockFragment } from "./SessionRegistrationBlock.generated";

type Session = GatheringUserSessionBlockFragment;

/**
 * Hides the browser's global Event type within this module.
 */
interface Event {
  status: GatheringStatus;
  maxSessionPerUserCount: number | null;
}

/** How many places of the session the person may hold, over all its prices. */
export const sessionAllowance = ({ viewerQuotas }: Pick<Session, "viewerQuotas">): number =>
  (viewerQuotas?.priceQuotas ?? []).reduce(
    (sum, { userQuota, partnerQuota, childrenQuota }) =>
      sum + userQuota + partnerQuota + childrenQuota,
    0,
  );

/** Why the person can't register now, as the text that says so; the first reason counts. */
export const registrationObstacle = (
  session: Session,
  { maxSessionPerUserCount }: Pick<Event, "maxSessionPerUserCount">,
  joinedSessionIds: ReadonlySet<string>,
  now: Date,
) => {
  // Neither cancellation nor the end of registrations is looked at here: GatheringUserSessionBlock
  // leaves the button out in both cases, and another caller has to see to that itself.
  const { id, viewerTicketCount, maxTicketCount, currentTicketCount } = session;
  const allowance = sessionAllowance(session);
  // Has to come before the next check: with an allowance of 0 and no ticket held, 0 <= 0 would
  // report a used-up allowance instead of none at all.
  if (allowance === 0) return "noTicketsAvailable";
  if (allowance <= viewerTicketCount) return "limitedParticipation";
  // Counts sessions, not places, and spares people who are already in this one. With a limit of 2
  // and two other sessions joined, a third is refused, but more places in either of the two are
  // not.
  if (
    maxSessionPerUserCount !== null &&
    !joinedSessionIds.has(id) &&
    joinedSessionIds.size >= maxSessionPerUserCount
  )
    return "limitedSessionPerUser";
  if (now < session.registrationStart) return "registrationNotStarted";
  // Without a maximum a session is never full.
  if (maxTicketCount !== null && currentTicketCount >= maxTicketCount) return "eventFull";
  return undefined;
};

export const isCancelled = ({ cancelledAt }: Pick<Session, "cancelledAt">, event: Event) =>
  cancelledAt !== null || event.status === "CANCELLED";

/** What the session's chip says, if anything. */
export const sessionChip = (
  session: Pick<
    Session,
    | "cancelledAt"
    | "currentTicketCount"
    | "maxTicketCount"
    | "registrationEnd"
    | "registrationStart"
    | "sessionEnd"
  >,
  now: Date,
) => {
  const { registrationStart, registrationEnd, sessionEnd } = session;
  // Comes first, as a cancelled session may also match one of the date rules below.
  if (session.cancelledAt) return "cancelled";
  if (
    registrationStart < now &&
    now < registrationEnd &&
    session.currentTicketCount === session.maxTicketCount
  )
    return "full";
  if (registrationEnd < now && now < sessionEnd) return "closedRegistrations";
  return now > sessionEnd ? "completed" : undefined;
};

/** Which of the two moments is counted down to. */
export const countdown = (
  {
    cancelledAt,
    registrationStart,
    registrationEnd,
  }: Pick<Session, "cancelledAt" | "registrationEnd" | "registrationStart">,
  now: Date,
) => {
  // Looks at the session's own cancellation; for a cancelled event the card leaves the countdown
  // out.
  if (cancelledAt || registrationEnd < now) return undefined;
  // The const assertions keep the two texts as literal types, so the translation key built from
  // them stays exact.
  return registrationStart > now
    ? { text: "openingIn" as const, date: registrationStart }
    : { text: "closingIn" as const, date: registrationEnd };
};
