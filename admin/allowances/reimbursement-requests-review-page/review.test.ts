import { expect, test } from "vitest";
import { capReimbursement } from "./capReimbursement";
import { reimbursementsVariables } from "./reimbursementsVariables";
import { toggleGroup } from "./reimbursementStatusGroups";

test.each([
  [5000, 8000, 50, 4000],
  [3000, 8000, 50, 3000],
  [5000, 3333, 50, 1666],
  [1999, 1999, 33, 659],
  [9000, 8000, null, 8000],
])("%i cents asked of %i at %s %% become %i", (asked, total, percent, expected) => {
  expect(capReimbursement(asked, total, percent)).toBe(expected);
});

test("a group comes and goes with all its statuses", () => {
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
