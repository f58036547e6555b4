import { expect, test } from "vitest";
import { parseCents } from "./parseCents";

test.each([
  ["0,1", 10],
  ["0.1", 10],
  ["0,29", 29],
  ["1.1", 110],
  [",5", 50],
  ["12,", 1200],
  ["1 234,56", 123_456],
  ["1\u202f234,56\u00a0€", 123_456],
  ["12,50 €", 1250],
  ["€12.50", 1250],
  ["12.50 EUR", 1250],
  ["1.234,56", 123_456],
  ["1,234.56", 123_456],
  ["1.234.567", 123_456_700],
  ["-12,50", -1250],
  ["−3", -300],
  ["-0", 0],
  ["9999999999999,99", 999_999_999_999_999],
  ["", null],
  ["  € ", null],
])("reads %j as %j cents", (text, cents) => {
  expect(parseCents(text)).toBe(cents);
});

test.each(["abc", "12,345", "1,2,3", "1.23.456,7", "--5", "5-", ",", "12e3", "999999999999999999"])(
  "takes %j for no amount",
  (text) => {
    expect(parseCents(text)).toBeUndefined();
  },
);

test("a lone group of three follows the language", () => {
  expect(parseCents("1,234", "en")).toBe(123_400);
  expect(parseCents("1.234", "fr")).toBe(123_400);
  expect(parseCents("1.234", "en")).toBeUndefined();
});
