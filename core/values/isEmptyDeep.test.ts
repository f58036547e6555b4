import { expect, test } from "vitest";
import { isEmptyDeep } from "./isEmptyDeep";

test.each([undefined, null, "", "  ", [], ["", " "], {}, { a: null, b: [{}] }, new Date()])(
  "%j is empty",
  (value) => expect(isEmptyDeep(value)).toBe(true),
);

test.each([0, false, "a", "\t", " \n ", [0], { a: { b: false } }])("%j holds something", (value) =>
  expect(isEmptyDeep(value)).toBe(false),
);
