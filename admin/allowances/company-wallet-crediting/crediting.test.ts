/*
 * Checks the limits of the amount that can be declared and the way pending transfers are grouped.
 */
import { expect, test } from "vitest";
import { fundValueSchema } from "./fundValueSchema";
import { pendingLines } from "./pendingLines";

// Tests both sides of each limit: 0 fails and 1 passes, 1e11 passes and one cent more fails.
test.each([
  [null, false],
  [0, false],
  [1, true],
  [100_000_000_000, true],
  [100_000_000_001, false],
])("%s cents can be declared: %s", (fundValue, isValid) => {
  expect(fundValueSchema().safeParse({ fundValue }).success).toBe(isValid);
});

// Each amount fills its own digits, so a transfer left out of a sum or counted twice would show in
// the result.
test("three transfers are listed, the others summed", () => {
  const transfers = [1, 20, 300, 4000, 50_000].map((amount) => ({
    declaredDebitedFundsAmount: amount,
  }));
  expect(pendingLines(transfers, 5)).toEqual({
    amount: 54_321,
    listed: transfers.slice(0, 3),
    others: { count: 2, amount: 54_000 },
  });
  // With exactly three there is no rest, and so no line for others.
  expect(pendingLines(transfers.slice(0, 3), 3).others).toBeUndefined();
});
