import { isSameDay } from "../../../core/dates/dates";

interface SessionsInfo {
  sessionCount: number;
  minSessionStart: Date | null;
  maxSessionEnd: Date | null;
}

/** Which text tells the dates of an event, and its values; none without a session. */
export const eventDatesText = ({
  sessionCount: count,
  minSessionStart: sessionStart,
  maxSessionEnd: sessionEnd,
}: SessionsInfo) => {
  if (!count || !sessionStart || !sessionEnd) return undefined;
  const day = isSameDay(sessionStart, sessionEnd) ? "same_day" : "other_day";
  return {
    text: `${count === 1 ? "session_one" : "sessions_many"}_${day}` as const,
    values: { count, sessionStart, sessionEnd },
  };
};
