/*
 * Checks nextDrawerMode by changing one or two things between a before and a now and comparing the
 * mode that comes out.
 */
import { expect, test } from "vitest";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { nextDrawerMode, type DrawerMode } from "./drawerMode";

/**
 * Each call makes a new object, and nextDrawerMode compares allowances by identity, so a second
 * DRAFT counts as a save.
 */
const subvention = (state: string) => ({ state }) as SubventionFragment;
const draft = subvention("DRAFT");
/**
 * Both sides start from this, so a row names only what differs. In the last row the changed step
 * closes the drawer first, and the confirmed allowance then overrides that.
 */
const closed = { step: 3, isDrawerOpen: false, subvention: draft };

test.each<[string, DrawerMode, object, object, DrawerMode]>([
  ["another step closes it", "open", {}, { step: 4 }, "closed"],
  ["the address opens it", "closed", {}, { isDrawerOpen: true }, "open"],
  ["a saved draft leaves it", "closed", {}, { subvention: subvention("DRAFT") }, "closed"],
  [
    "a saved draft opens it where the address asks for it",
    "closed",
    { isDrawerOpen: true },
    { isDrawerOpen: true, subvention: subvention("DRAFT") },
    "open",
  ],
  [
    "a confirmed allowance makes it the last screen",
    "closed",
    {},
    { step: 6, subvention: subvention("CONFIRMED") },
    "final",
  ],
])("%s", (_what, mode, before, now, expected) => {
  expect(nextDrawerMode(mode, { ...closed, ...before }, { ...closed, ...now })).toBe(expected);
});
