import { expect, test } from "vitest";
import { fieldErrorLines } from "./fieldErrorLines";
import { formatPhoneNumber, isValidPhoneNumber } from "./phoneNumbers";
import { pickDirtyValues } from "./pickDirtyValues";

const values = { name: "a", address: { city: "b", zip: "c" }, tags: ["d", "e"], age: 3 };

test.each([
  [
    { name: true, address: { city: true }, tags: [false, true] },
    { name: "a", address: { city: "b" }, tags: ["d", "e"] },
  ],
  [{}, {}],
  // A reset writes every flag, and those of untouched fields say so.
  [
    { name: false, address: { city: false, zip: true }, tags: [false, false] },
    { address: { zip: "c" } },
  ],
])("with the flags %j only %j has changed", (flags, changed) => {
  expect(pickDirtyValues(flags, values)).toEqual(changed);
});

test("errors become lines by rule and by message", () => {
  const errors = {
    a: {
      type: "x",
      types: { custom: ["One", "Two"], too_small: "Three", silent: undefined },
    },
    b: { c: { type: "server", message: "Taken" } },
    d: { type: "server" },
  };
  expect(fieldErrorLines(errors, "a")).toEqual([
    { key: "a.custom.One", message: "One" },
    { key: "a.custom.Two", message: "Two" },
    { key: "a.too_small", message: "Three" },
  ]);
  expect(fieldErrorLines(errors, "b.c")).toEqual([{ key: "b.c.server", message: "Taken" }]);
  expect(fieldErrorLines(errors, "d")).toHaveLength(1);
  expect(fieldErrorLines(errors, "none")).toEqual([]);
});

test.each([
  ["0612345678", "06 12 34 56 78", true],
  ["+33612345678", "06 12 34 56 78", true],
  ["+32470123456", "+32 470 12 34 56", true],
  ["0612", "0612", false],
  ["letters", "letters", false],
])("the phone number %s is written %s", (text, written, valid) => {
  expect(formatPhoneNumber(text, "FR")).toBe(written);
  expect(isValidPhoneNumber(text)).toBe(valid);
});
