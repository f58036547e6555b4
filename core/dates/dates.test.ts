import { afterEach, expect, test } from "vitest";
import * as dates from "./dates";
import { durationBetween, humanizeDuration } from "./durations";

afterEach(() => dates.setDateLocale("en"));

test("calendar arithmetic keeps to real days", () => {
  expect(dates.formatIsoDate(dates.addYears("2024-02-29", 1))).toBe("2025-02-28");
  expect(dates.diffInYears("2024-03-04", "2000-03-05")).toBe(23);
  expect(dates.diffInYears("2024-03-05", "2000-03-05")).toBe(24);
  expect(dates.diffInDays("2024-03-05T12:00", "2024-03-04T00:00")).toBe(1);
  // The clocks change in between: still the same local time of day.
  expect(dates.addDays(new Date(2024, 2, 30, 9), 1)).toEqual(new Date(2024, 2, 31, 9));
});

test.each([
  [0, false],
  ["", false],
  [undefined, false],
  ["no date", false],
  ["2024-03-05", true],
])("isValidDate(%j) is %s", (value, valid) => expect(dates.isValidDate(value)).toBe(valid));

test("typed dates are read as the language writes them, and only whole and real ones", () => {
  dates.setDateLocale("fr");
  expect(dates.parseDate("05/03/2024", "L")).toEqual(new Date(2024, 2, 5));
  expect(dates.isValidDate(dates.parseDate("31/02/2024", "L"))).toBe(false);
  expect(dates.isValidDate(dates.parseDate("5/3/2", "L"))).toBe(false);
  dates.setDateLocale("en");
  expect(dates.parseDate("03/05/2024", "L")).toEqual(new Date(2024, 2, 5));
});

test.each([
  ["fr", "1/3/1990", "1990-03-01"],
  ["fr", "01.03.1990", "1990-03-01"],
  ["fr", " 01-03-1990 ", "1990-03-01"],
  ["fr", "01031990", "1990-03-01"],
  ["en", "3/1/1990", "1990-03-01"],
  ["en", "03011990", "1990-03-01"],
  // Half-typed, impossible, or in two ways to read.
  ["fr", "01/03/19", "Invalid Date"],
  ["fr", "1031990", "Invalid Date"],
  ["fr", "31.02.1990", "Invalid Date"],
  ["en", "13/1/1990", "Invalid Date"],
  ["fr", "", "Invalid Date"],
] as const)("a typed day in %s: %j is %s", (language, text, day) => {
  dates.setDateLocale(language);
  expect(dates.formatIsoDate(dates.parseTypedDay(text))).toBe(day);
});

test("a duration is worded by the one part asked for", () => {
  const hour = 60 * 60 * 1000;
  expect(humanizeDuration(26 * hour)).toBe("2 hours");
  expect(humanizeDuration({ hours: 50 })).toBe("2 days");
  expect(humanizeDuration({ days: 1, hours: 2 }, "days")).toBe("a day");
  expect(durationBetween({ start: 0, end: (24 * 400 + 5) * hour + 61_000 })).toEqual({
    years: 1,
    months: 1,
    days: 5,
    hours: 5,
    minutes: 1,
    seconds: 1,
  });
});
