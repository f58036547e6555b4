/*
 * Checks the cap on a reimbursement, what is left of an allowance, the toggling of groups and the
 * search filter, all by calling plain functions without rendering.
 */
import { expect, test } from "vitest";
import { availableAmount } from "./availableAmount";
import { capReimbursement } from "./capReimbursement";
import { reimbursementsVariables } from "./reimbursementsVariables";
import { toggleGroup } from "./reimbursementStatusGroups";

// Fractions of a cent are dropped: half of 3333 is 1666.5 and gives 1666. Without a percentage the
// whole expense is the cap, so 9000 asked of 8000 gives 8000.
test.each([
  [5000, 8000, 50, 4000],
  [3000, 8000, 50, 3000],
  [5000, 3333, 50, 1666],
  [1999, 1999, 33, 659],
  [1000, 1000, 32.3, 323],
  [9000, 8000, null, 8000],
])("%i cents asked of %i at %s %% become %i", (asked, total, percent, expected) => {
  expect(capReimbursement(asked, total, percent)).toBe(expected);
});

// The family is two children and a partner in each row. USER and CHILD make three shares, 3 × 5000
// − 1200 = 13800; CHILD alone makes two; no limit stays infinite.
test.each([
  [["USER"], 5000, 1200, 3800],
  [["USER", "CHILD"], 5000, 1200, 13_800],
  [["CHILD"], 5000, 0, 10_000],
  [["USER"], null, 1200, Number.POSITIVE_INFINITY],
] as const)("%j with %s cents each, %i used: %s are left", (types, each, used, left) => {
  const beneficiaries = (["CHILD", "CHILD", "PARTNER"] as const).map((relationship) => ({
    relationship,
  }));
  const held = { amountByGrantee: each, granteesTypes: types, beneficiaries, amountConsumed: used };
  expect(availableAmount(held)).toBe(left);
});

test("a group comes and goes with all its statuses", () => {
  // One waiting status and the four validated ones make five.
  const both = toggleGroup(["WAITING_FOR_APPROVAL"], "VALIDATED");
  expect(both).toHaveLength(5);
  expect(toggleGroup(both, "VALIDATED")).toEqual(["WAITING_FOR_APPROVAL"]);
  expect(toggleGroup(["WAITING_FOR_APPROVAL"], "WAITING")).toEqual([]);
});

test("only a text searches", () => {
  const wanted = { statuses: [], direction: "DESC" } as const;
  expect(reimbursementsVariables({ ...wanted, statuses: [], search: "" }).filter).toEqual({
    status: { in: [] },
  });
  expect(
    reimbursementsVariables({ ...wanted, statuses: [], search: "zoé" }).filter.OR,
  ).toHaveLength(3);
});
