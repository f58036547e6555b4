/*
 * Checks the rules of sessionState against a fixed time, so the results don't depend on the day of
 * the run. The cases vary one default session, and each row names the situation and what should
 * come out. The first table covers the obstacles to registering, the second the chip and the
 * countdown together.
 */
import { expect, test } from "vitest";
import type { GatheringUserSessionBlockFragment } from "./SessionRegistrationBlock.generated";
import { countdown, registrationObstacle, sessionChip } from "./sessionState";

const now = new Date("2027-03-10T12:00:00Z");
/**
 * Date.UTC counts months from 0, so 2 is the month of now. Each result is midnight: day(9) lies
 * before now, day(15) after it.
 */
const day = (date: number) => new Date(Date.UTC(2027, 2, date));
/**
 * Unless told otherwise, a session that is open, has 3 of 10 places taken and allows the person 2.
 * The cast lets the fields these functions don't read stay out.
 */
const session = (more: Partial<GatheringUserSessionBlockFragment> = {}, quota = 2) =>
  ({
    id: "this",
    registrationStart: day(1),
    registrationEnd: day(20),
    sessionEnd: day(22),
    maxTicketCount: 10,
    currentTicketCount: 3,
    viewerTicketCount: 0,
    cancelledAt: null,
    viewerQuotas: {
      priceQuotas: [{ id: "price", userQuota: quota, partnerQuota: 0, childrenQuota: 0 }],
    },
    ...more,
  }) as GatheringUserSessionBlockFragment;

const notOpen = { registrationStart: day(15) };
/**
 * One more than the maximum of 10, so the obstacle is tested beyond the exact limit too.
 */
const full = { currentTicketCount: 11 };
// Several rows carry two obstacles to pin their order: the profile without places also meets a
// full session, and the full session that isn't open yet must report the opening. With a limit of
// 2, joining "this" and "two" is no obstacle, as "this" is already among them.
test.each([
  ["a profile without places", session(full, 0), [], "noTicketsAvailable"],
  [
    "all places taken that one may have",
    session({ ...full, viewerTicketCount: 2 }),
    ["this"],
    "limitedParticipation",
  ],
  ["enough other sessions", session(notOpen), ["one", "two"], "limitedSessionPerUser"],
  ["enough sessions, this one among them", session(), ["this", "two"], undefined],
  [
    "a full session that isn't open yet",
    session({ ...notOpen, ...full }),
    [],
    "registrationNotStarted",
  ],
  ["a full session", session(full), [], "eventFull"],
  ["no limit", session({ ...full, maxTicketCount: null }), [], undefined],
])("what keeps people from registering: %s", (_what, of, joined, obstacle) =>
  expect(registrationObstacle(of, { maxSessionPerUserCount: 2 }, new Set(joined), now)).toBe(
    obstacle,
  ),
);

// The last two columns are the chip and the countdown's text; undefined means that nothing is
// shown.
test.each([
  ["cancelled", session({ cancelledAt: now }), "cancelled", undefined],
  ["full", session({ currentTicketCount: 10 }), "full", "closingIn"],
  ["oversold", session(full), undefined, "closingIn"],
  ["not open", session(notOpen), undefined, "openingIn"],
  ["closed", session({ registrationEnd: day(9) }), "closedRegistrations", undefined],
  ["over", session({ registrationEnd: day(8), sessionEnd: day(9) }), "completed", undefined],
])("what a session says of itself: %s", (_what, of, chip, text) => {
  expect(sessionChip(of, now)).toBe(chip);
  expect(countdown(of, now)?.text).toBe(text);
});
