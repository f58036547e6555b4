import { addDays, endOfDay, isSameDay, startOfDay } from "../../../core/dates/dates";
import type { CalendarItem } from "../../../ui/forms/inputs/dates/MonthCalendar";

export interface ListedSession {
  id: string;
  name: string;
  sessionStart: Date;
  sessionEnd: Date;
  registrationStart: Date;
  registrationEnd: Date;
  maxTicketCount: number | null;
  currentTicketCount: number;
  viewerTicketCount: number;
  cancelledAt: Date | null;
}

/** What is to come, then what is over, each by its beginning; then what was cancelled, by name. */
export const orderSessions = <Session extends ListedSession>(
  sessions: readonly Session[],
  now: Date,
): Session[] => {
  const rank = ({ cancelledAt, sessionEnd }: Session) =>
    cancelledAt ? 2 : sessionEnd > now ? 0 : 1;
  return sessions.toSorted((a, b) => {
    const place = rank(a);
    if (place !== rank(b)) return place - rank(b);
    if (place < 2) return a.sessionStart.getTime() - b.sessionStart.getTime();
    if (a.name === b.name) return 0;
    return a.name < b.name ? -1 : 1;
  });
};

/** A calendar helps once there are more than a few sessions, on different days. */
export const firstViewMode = (ordered: readonly ListedSession[]): "calendar" | "list" => {
  const [first] = ordered;
  if (!first || ordered.length <= 5) return "list";
  const isSingleDay = ordered.every(
    ({ sessionStart, sessionEnd }) =>
      isSameDay(sessionStart, first.sessionStart) && isSameDay(sessionEnd, first.sessionEnd),
  );
  return isSingleDay ? "list" : "calendar";
};

/** The month of the next session; none when all is over. */
export const firstMonth = (ordered: readonly ListedSession[], now: Date): Date | undefined =>
  ordered.find(({ cancelledAt, sessionStart }) => !cancelledAt && sessionStart >= now)
    ?.sessionStart;

const colorOf = (session: ListedSession, now: Date): CalendarItem["color"] => {
  if (session.viewerTicketCount > 0) return "green";
  const { maxTicketCount, currentTicketCount, registrationStart, registrationEnd } = session;
  const isClosed =
    (maxTicketCount !== null && currentTicketCount >= maxTicketCount) ||
    registrationStart > now ||
    registrationEnd < now ||
    session.cancelledAt !== null ||
    session.sessionEnd < now;
  return isClosed ? "grey" : "orange";
};

/** One item for each day that a session lasts. */
export const calendarItems = (ordered: readonly ListedSession[], now: Date): CalendarItem[] =>
  ordered.flatMap((session) => {
    const color = colorOf(session, now);
    const items: CalendarItem[] = [];
    for (let slot = session.sessionStart; slot < session.sessionEnd; slot = addDays(slot, 1))
      items.push({ id: session.id, slot, title: session.name, color });
    return items;
  });

export const sessionsOn = <Session extends ListedSession>(
  ordered: readonly Session[],
  day: Date,
): Session[] =>
  ordered.filter(
    ({ sessionStart, sessionEnd }) => startOfDay(sessionStart) <= day && day < endOfDay(sessionEnd),
  );
