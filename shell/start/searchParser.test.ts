/*
 * Sends search values through stringifySearch and parseSearch, checking that number-like text
 * stays text while real numbers, lists and records keep their types.
 */
import { expect, test } from "vitest";
import { parseSearch, stringifySearch } from "./searchParser";

test.each(["12e4", "12345678901234567890", "007", "1.0", "true", "null", "plain"])(
  "the token %s survives the address",
  (token) => {
    // An unquoted null is parsed to a value, so the comparison goes through String; 12e4 read as a
    // number would give 120000 and fail.
    expect(Object.values(parseSearch(`?token=${token}`)).map(String)).toEqual([token]);
    expect(parseSearch(stringifySearch({ token }))).toEqual({ token });
  },
);

test("numbers, lists and records stay what they are", () => {
  const search = { page: 2, price: [1.5, 10], filter: { open: true } };
  expect(parseSearch(stringifySearch(search))).toEqual(search);
});
