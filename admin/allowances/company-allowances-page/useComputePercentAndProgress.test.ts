/*
 * Checks rounding, a zero total, overspending and the refusal of NaN. The function is called
 * directly, outside a component, which works because it uses no React hook.
 */
import { expect, test } from "vitest";
import { useComputePercentAndProgress } from "./useComputePercentAndProgress";

// The row with 7 guards the order of the arithmetic: 7 / 100 * 100 is slightly above 7 in floating
// point and would round up to 8, while 7 * 100 / 100 is exactly 7.
test.each([
  [1, 100_000, 1, 99_999],
  [0, 0, 0, 0],
  [7, 100, 7, 93],
  [29, 100, 29, 71],
  [150, 100, 150, -50],
])("%i of %i is %i %%", (consumed, total, percent, budgetConsumptionLeft) => {
  expect(useComputePercentAndProgress(consumed, total)).toEqual({ percent, budgetConsumptionLeft });
});

test("what is no number is refused", () => {
  expect(() => useComputePercentAndProgress(Number.NaN, 1)).toThrow("invalid values");
});
