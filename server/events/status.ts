/*
 * Works out where events and sessions stand from their dates and marks, at each call and without
 * storing the result. An event is seen as one span, from the earliest start to the latest end that
 * sessionsInfo finds, and stage places the current moment in it. Comparisons are between ISO
 * texts, which must share one format.
 */
import type { GatheringSessionStatus, GatheringStatus } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { sessionsOf } from "./places";
import type { GatheringRecord, GatheringSessionRecord } from "./records";

/**
 * Both ends belong to the span: at the exact start or end the answer is IN_PROGRESS. A missing
 * bound gives UPCOMING.
 */
const stage = (start: string | null, end: string | null, now: Date) => {
  const at = now.toISOString();
  if (start === null || end === null || at < start) return "UPCOMING";
  return at > end ? "COMPLETED" : "IN_PROGRESS";
};

/**
 * ISO texts sort in time order as plain text. An empty list gives null, and the list passed in is
 * not reordered.
 */
const least = (moments: string[]) => moments.toSorted()[0] ?? null;
const greatest = (moments: string[]) => moments.toSorted().at(-1) ?? null;

/** Figures over the sessions that take place; over the cancelled ones when there are no others. */
export const sessionsInfo = (context: Pick<Context, "db">, gathering: GatheringRecord) => {
  const all = sessionsOf(context, gathering);
  const running = all.filter(({ cancelledAt }) => !cancelledAt);
  const sessions = running.length > 0 ? running : all;
  // Maximums of 10 and 20 give 30, while 10 and null give null. An event with no sessions also
  // gets null, not 0.
  const caps = sessions.map(({ maxTicketCount }) => maxTicketCount);
  return {
    sessionCount: sessions.length,
    minSessionStart: least(sessions.map(({ sessionStart }) => sessionStart)),
    maxSessionEnd: greatest(sessions.map(({ sessionEnd }) => sessionEnd)),
    minRegistrationStart: least(sessions.map(({ registrationStart }) => registrationStart)),
    maxRegistrationEnd: greatest(sessions.map(({ registrationEnd }) => registrationEnd)),
    // One session without a limit leaves the event without one.
    sessionsTotalMaxTicketCount:
      caps.length === 0 || caps.includes(null)
        ? null
        : caps.reduce<number>((sum, cap) => sum + (cap ?? 0), 0),
  };
};

export const statusOf = (
  context: Pick<Context, "db" | "now">,
  gathering: GatheringRecord,
): GatheringStatus => {
  // The order sets which mark wins: an event both cancelled and deleted is DELETED, and a
  // cancelled draft is CANCELLED.
  if (gathering.deletedAt) return "DELETED";
  if (gathering.cancelledAt) return "CANCELLED";
  if (!gathering.publishedAt) return "DRAFT";
  // Days between two sessions count as in progress: with one on Monday and one on Friday,
  // Wednesday is IN_PROGRESS.
  const { minSessionStart, maxSessionEnd } = sessionsInfo(context, gathering);
  return stage(minSessionStart, maxSessionEnd, context.now());
};

/**
 * The cancellation of the event covers its sessions, even where they carry no mark of their own.
 */
export const sessionStatusOf = (
  { db, now }: Pick<Context, "db" | "now">,
  { gatheringId, cancelledAt, sessionStart, sessionEnd }: GatheringSessionRecord,
): GatheringSessionStatus =>
  cancelledAt || db.gatherings.get(gatheringId)?.cancelledAt
    ? "CANCELLED"
    : stage(sessionStart, sessionEnd, now());

/** Whether one can register to some session of an event: from the first opening to the last closing. */
export const registrationStage = (
  context: Pick<Context, "db" | "now">,
  gathering: GatheringRecord,
): "LATER" | "OPEN" | "OVER" => {
  if (gathering.cancelledAt || gathering.deletedAt) return "OVER";
  const { minRegistrationStart, maxRegistrationEnd } = sessionsInfo(context, gathering);
  const at = context.now().toISOString();
  // An event without sessions has no bounds and answers LATER, not OVER.
  if (!minRegistrationStart || !maxRegistrationEnd || at < minRegistrationStart) return "LATER";
  return at > maxRegistrationEnd ? "OVER" : "OPEN";
};

export const isOpen = (
  { cancelledAt, registrationStart, registrationEnd }: GatheringSessionRecord,
  now: Date,
): boolean => {
  const at = now.toISOString();
  // Both ends are included, so a session closed by stopRegistrations is still open at that very
  // millisecond.
  return !cancelledAt && registrationStart <= at && at <= registrationEnd;
};
