import { expect, test } from "vitest";
import { addDays } from "../../../core/dates/dates";
import { elapsedShare, timeLeft } from "./timeLeft";

const now = new Date(2027, 2, 10, 12);

test.each([
  [-10, 30, 25],
  [0, 40, 0],
  [1, 40, 0],
  [-40, -1, 0],
  [0, 0, 0],
])("from day %i to day %i: %i %%", (from, to, share) => {
  const period = { startsAt: addDays(now, from), endsAt: addDays(now, to) };
  expect(elapsedShare(period, now)).toBe(share);
});

test("one unit is a digit, and a last day that is over leaves nothing", () => {
  const today = new Date();
  expect(timeLeft(addDays(today, 30), today)).toBe("1 month");
  expect(timeLeft(addDays(today, -2), today)).toBe("");
});
