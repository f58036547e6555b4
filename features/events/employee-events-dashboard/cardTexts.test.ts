/*
 * Pins the text keys and counts that the card's helpers return, at the borders between units and
 * between days.
 */
import { expect, test } from "vitest";
import { eventDatesText } from "./eventDatesText";
import { timeLeft } from "./timeLeft";

const now = new Date(2027, 2, 10, 12);
// 1560 minutes exceed a day's 1440 and give 1 day; 1439 fall back to 23 whole hours.
test.each([
  [26 * 60, "daysLeft", 1],
  [24 * 60 - 1, "hoursLeft", 23],
  [59, "minutesLeft", 59],
  [1 / 3, "minutesLeft", 0],
  [-90, "minutesLeft", 0],
])("%d minutes before the end: %s, %d", (minutes, text, count) =>
  expect(timeLeft(new Date(now.getTime() + minutes * 60_000), now)).toEqual({ text, count }),
);

// Hour 40 of 10 March rolls over to 16:00 on the 11th, hence another day.
test.each([
  [1, 18, "session_one_same_day"],
  [1, 40, "session_one_other_day"],
  [2, 18, "sessions_many_same_day"],
  [3, 40, "sessions_many_other_day"],
  [0, 18, undefined],
])("%d sessions until %d o'clock: %s", (sessionCount, hour, text) =>
  expect(
    eventDatesText({
      sessionCount,
      minSessionStart: now,
      maxSessionEnd: new Date(2027, 2, 10, hour),
    })?.text,
  ).toBe(text),
);
