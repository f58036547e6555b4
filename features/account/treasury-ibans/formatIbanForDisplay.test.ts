/*
 * Checks the grouping of IBANs in lower case and with hyphens, and that a text which is no IBAN
 * comes back unchanged, without capitals or spaces.
 */
import { expect, test } from "vitest";
import { formatIbanForDisplay } from "./formatIbanForDisplay";

test.each([
  ["fr7630006000011234567890189", "FR76 3000 6000 0112 3456 7890 189"],
  ["DE89-3704-0044 0532 0130 00", "DE89 3704 0044 0532 0130 00"],
  ["ab12cd34ef56", "ab12cd34ef56"],
])("%s is shown as %s", (stored, shown) => {
  expect(formatIbanForDisplay(stored)).toBe(shown);
});
