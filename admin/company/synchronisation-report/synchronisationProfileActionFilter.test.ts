/*
 * Checks how selected filters and search text become the server's filter.
 */
import { expect, test } from "vitest";
import { toProfileFilter } from "./synchronisationProfileActionFilter";

test("only what narrows the profiles down is sent, in the order of selection", () => {
  expect(toProfileFilter({ keys: [], search: "" })).toEqual({});
  // SKIPPED expands to two actions, which stay ahead of CREATED.
  expect(toProfileFilter({ keys: ["SKIPPED", "CREATED"], search: "ana" })).toEqual({
    user: { search: "ana" },
    actions: ["SKIPPED", "FAILED", "CREATED"],
  });
});
