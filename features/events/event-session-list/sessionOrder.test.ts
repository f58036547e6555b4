import { expect, test } from "vitest";
import {
  calendarItems,
  firstMonth,
  firstViewMode,
  orderSessions,
  sessionsOn,
  type ListedSession,
} from "./sessionOrder";

const now = new Date(2027, 2, 10, 12);
const session = (id: string, start: Date, hours: number, more: Partial<ListedSession> = {}) => ({
  id,
  name: id,
  sessionStart: start,
  sessionEnd: new Date(start.getTime() + hours * 3_600_000),
  registrationStart: new Date(2027, 1, 1),
  registrationEnd: start,
  maxTicketCount: null,
  currentTicketCount: 0,
  viewerTicketCount: 0,
  cancelledAt: null,
  ...more,
});
const march = (day: number, hour = 10) => new Date(2027, 2, day, hour);

test("sessions to come stand first, then those over, then those cancelled by name", () => {
  const cancelledAt = now;
  const sessions = [
    session("b", march(30), 1, { cancelledAt }),
    session("B", march(1), 1, { cancelledAt }),
    session("ends now", march(10, 10), 2),
    session("later", march(20), 1),
    session("under way", march(10, 11), 2),
    session("long over", march(2), 1),
  ];
  const ordered = orderSessions(sessions, now);
  expect(ordered.map(({ id }) => id)).toEqual([
    "under way",
    "later",
    "long over",
    "ends now",
    "B",
    "b",
  ]);
  expect(firstMonth(ordered, now)).toEqual(march(20));
});

const days = (...list: number[]) => list.map((day, i) => session(String(i), march(day, 10 + i), 1));
test.each([
  ["five sessions on different days", days(11, 12, 13, 14, 15), "list"],
  ["six on one day", days(11, 11, 11, 11, 11, 11), "list"],
  ["six on different days", days(11, 11, 11, 11, 11, 12), "calendar"],
])("%s open as a %s", (_what, sessions, mode) => expect(firstViewMode(sessions)).toBe(mode));

test("the calendar shows each day of a session, in the colour of what can be done", () => {
  const sessions = [
    session("night", march(12, 22), 4),
    session("three days", march(15, 9), 57, { viewerTicketCount: 1 }),
    session("full", march(20), 1, { maxTicketCount: 2, currentTicketCount: 2 }),
  ];
  expect(
    calendarItems(sessions, now).map(({ id, slot, color }) => [id, slot.getDate(), color]),
  ).toEqual([
    ["night", 12, "orange"],
    ["three days", 15, "green"],
    ["three days", 16, "green"],
    ["three days", 17, "green"],
    ["full", 20, "grey"],
  ]);
  const on = (day: number) => sessionsOn(sessions, new Date(2027, 2, day)).map(({ id }) => id);
  expect([on(13), on(14), on(16)]).toEqual([["night"], [], ["three days"]]);
});
