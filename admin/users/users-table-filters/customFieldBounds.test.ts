/*
 * Checks that the bound typed last gives way to the other, that a missing or zero bound leaves the
 * range alone, and that text without a number yields undefined.
 */
import { expect, test } from "vitest";
import { readBound, stopAtOther } from "./customFieldBounds";

test.each([
  ["max", { min: 5, max: 2 }, { min: 5, max: 5 }],
  ["min", { min: 5, max: 2 }, { min: 2, max: 2 }],
  ["min", { min: 5, max: undefined }, { min: 5, max: undefined }],
  ["max", { min: 5, max: 0 }, { min: 5, max: 0 }],
] as const)("a range whose %s was typed last never turns round", (side, bounds, expected) => {
  expect(stopAtOther(side, bounds)).toEqual(expected);
});

test("what is no number is no bound", () => {
  expect(["12 months", "", "many"].map((text) => readBound(text))).toEqual([
    12,
    undefined,
    undefined,
  ]);
});
