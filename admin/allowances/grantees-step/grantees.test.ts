/*
 * Checks the two halves of saving the grantees' form: which answers the schema refuses and at
 * which field, and which closing date is sent for the answers it accepts.
 */
import { expect, test } from "vitest";
import { startOfDay } from "../../../core/dates/dates";
import { granteesInput } from "./granteesInput";
import {
  subventionGranteesSchema,
  type SubventionGranteesFormValues,
} from "./subventionGranteesSchema";

/**
 * A valid set of answers. Each case overrides only what it is about.
 */
const values: SubventionGranteesFormValues = {
  cohort: { mode: "SELECT", userIds: ["a"] },
  grantees: ["USER"],
  frozen: false,
  frozenAt: null,
};

// Today's midnight is already past but still accepted, so days are compared, not moments. The same
// old date is refused for an open list and ignored for a closed one.
test.each([
  [{}, []],
  [{ frozen: undefined }, ["frozen"]],
  [{ grantees: [], frozen: undefined }, ["grantees", "frozen"]],
  [{ frozenAt: new Date("2020-01-01") }, ["frozenAt"]],
  [{ frozenAt: new Date(Number.NaN) }, ["frozenAt"]],
  [{ frozenAt: startOfDay(new Date()) }, []],
  [{ frozen: true, frozenAt: new Date("2020-01-01") }, []],
])("%j: %j is refused", (changes, expected) => {
  const { error } = subventionGranteesSchema.safeParse({ ...values, ...changes });
  // Compares the fields in the order in which the issues are raised; without an error the list is
  // empty.
  expect(error?.issues.map(({ path }) => path[0]) ?? []).toEqual(expected);
});

test("a list closed now forgets the day on which it would have been closed", () => {
  const frozenAt = new Date("2050-01-01");
  expect(granteesInput({ ...values, frozenAt }).granteesFrozenAt).toBe(frozenAt);
  expect(granteesInput(values).granteesFrozenAt).toBeNull();
  const closed = granteesInput({ ...values, frozen: true, frozenAt }).granteesFrozenAt;
  // The date is taken from the clock inside granteesInput, so the test allows ten seconds of
  // difference instead of an exact match.
  expect(Math.abs(Number(closed) - Date.now())).toBeLessThan(10_000);
});
