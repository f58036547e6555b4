/*
 * Checks which texts pass as hex colours, how they become red, green and blue, and which of them
 * are too pale beside white.
 */
import { expect, test } from "vitest";
import {
  hexToRgb,
  inverseContrastWithWhite,
  isHexColor,
  palestContrast,
} from "./contrastWithWhite";

// The hash sign is required, and only three or six digits will do: two, five and seven fail.
test.each([
  ["#0AF", true],
  ["#00aaff", true],
  ["02B6A9", false],
  ["#02B6A", false],
  ["#02B6A9F", false],
  ["#GGG", false],
  ["#12", false],
  ["", false],
])("%s is a colour: %s", (text, expected) => {
  expect(isHexColor(text)).toBe(expected);
});

test("short and bare colours are read in full", () => {
  // Each short digit is doubled: 0, A and F become 00, AA and FF.
  expect(hexToRgb("#0AF")).toEqual([0, 170, 255]);
  expect(hexToRgb("00aaff")).toEqual([0, 170, 255]);
  expect(hexToRgb("blue")).toBeUndefined();
});

// The first two greys are one step apart and enclose the limit. Text that is no colour counts as
// black, so it is not too pale.
test.each([
  ["#949494", false],
  ["#959595", true],
  ["#00BDD7", true],
  ["#FF6B00", true],
  ["#FFB700", true],
  ["#51B602", true],
  ["#02b6a9", true],
  ["#E600CF", false],
  ["no colour", false],
])("%s is too pale: %s", (text, expected) => {
  expect(inverseContrastWithWhite(text) > palestContrast).toBe(expected);
});
