/*
 * Checks the grouping by month and the bounds of the amount schema.
 */
import { expect, test } from "vitest";
import { groupReimbursementsByMonth } from "./groupReimbursementsByMonth";
import { reimbursementAmountSchema } from "./reimbursementAmountSchema";

test("requests stand under the month of the person's own clock, newest first", () => {
  // The first two are 40 minutes apart in local time, across the end of January: on a clock an
  // hour ahead of UTC, months read in UTC would put both in January.
  const [january, early, late] = [
    new Date(2027, 0, 31, 23, 30),
    new Date(2027, 1, 1, 0, 10),
    new Date(2027, 1, 20),
  ].map((createdAt) => ({ createdAt }));
  expect(groupReimbursementsByMonth([early!, january!, late!])).toEqual([
    { month: "2027-02", values: [late, early] },
    { month: "2027-01", values: [january] },
  ]);
});

// Each row: amount in cents, then max, available and percent, then whether it passes; an empty
// list leaves all bounds out.
test.each([
  [null, [], false],
  [0, [], false],
  [-5, [], false],
  [900_000, [], true],
  [3001, [undefined, 3000], false],
  [3000, [3000, 5000, 30], true],
  [3001, [3000, 5000, 30], false],
])("%s cents within %j: %s", (amount, [max, available, percent], isValid) => {
  const schema = reimbursementAmountSchema(max, available, percent);
  expect(schema.safeParse({ amount }).success).toBe(isValid);
});
