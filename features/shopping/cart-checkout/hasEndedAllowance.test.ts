/*
 * Checks when a cart counts as relying on an ended allowance, with one fund and one cart line per
 * case. The cases vary the cart's switch, the fund's own switch and both end dates.
 */
import { expect, test } from "vitest";
import { hasEndedAllowance } from "./hasEndedAllowance";

/**
 * Passed in as the current time, so the results don't depend on the clock. The two dates below lie
 * one minute to either side of it.
 */
const now = new Date("2026-06-12T10:00:00Z");
const ended = { endsAt: new Date("2026-06-12T09:59:00Z") };
const going = { endsAt: new Date("2026-06-12T10:01:00Z") };

// Columns: case name, cart switch, fund switch, fund, line discount, expected result.
test.each([
  ["a fund in use that ended a minute ago", true, true, ended, null, true],
  ["a fund that goes on", true, true, going, null, false],
  ["a fund that is switched off", true, false, ended, null, false],
  ["no fund is used at all", false, true, ended, null, false],
  ["a line's discount counts also then", false, true, ended, ended, true],
  ["without an end", true, true, { endsAt: null }, {}, false],
])("%s", (_case, useSubventions, isEnabled, fund, discountSubvention, expected) =>
  expect(
    hasEndedAllowance(
      {
        useSubventions,
        subventionsPagination: { edges: [{ isEnabled, node: fund }] },
        cartItemPagination: { nodes: [{ discountSubvention }] },
      },
      now,
    ),
  ).toBe(expected),
);
