/*
 * Checks how shareFunds splits the lines of a cart among funds, first against amounts worked out
 * by hand, then against rules that must hold for 2000 generated carts. The generated ones have no
 * expected result, so they test bounds on what each fund pays and on what is left for the card.
 */
import { expect, test } from "vitest";
import { createRandom } from "../random";
import { shareFunds, type FundOffer } from "./shareFunds";

/**
 * The default mayPay covers two lines, like most carts of the table. shareFunds reads a missing
 * entry as "may not pay".
 */
const fund = (left: number, mayPay = [true, true], isEnabled = true): FundOffer => ({
  left,
  isEnabled,
  mayPay,
});

// Worked out by hand: lines, funds; then what each fund may pay and pays, and what is left.
test.each<[string, number[], FundOffer[], [number, number][], number]>([
  ["nothing to pay", [], [fund(1000, [])], [[0, 0]], 0],
  ["one pays all", [1200, 800], [fund(5000)], [[2000, 2000]], 0],
  ["one pays a part", [1200, 800], [fund(500)], [[500, 500]], 1500],
  [
    "the first is used up first",
    [1200, 800],
    [fund(500), fund(5000)],
    [
      [500, 500],
      [2000, 1500],
    ],
    0,
  ],
  ["only what it is for", [1200, 800], [fund(5000, [false, true])], [[800, 800]], 1200],
  ["one that is switched off", [1200, 800], [fund(5000, [true, true], false)], [[2000, 0]], 2000],
  ["30 cents are too few for a card", [1200, 800], [fund(1970)], [[1970, 1950]], 50],
  [
    "the last fund gives way, then the one before",
    [1000, 0],
    [fund(960), fund(10)],
    [
      [960, 950],
      [10, 0],
    ],
    50,
  ],
  ["a cart below the smallest payment", [40, 0], [fund(10)], [[10, 0]], 40],
])("%s", (_case, lines, funds, shares, rest) => {
  const result = shareFunds(lines, funds);
  expect(result.map(({ eligible, selected }) => [eligible, selected])).toEqual(shares);
  const total = lines.reduce((sum, amount) => sum + amount, 0);
  expect(total - result.reduce((sum, { selected }) => sum + selected, 0)).toBe(rest);
});

test("no fund ever pays more than it has, nor more than there is to pay", () => {
  const { between, next } = createRandom(7);
  for (let run = 0; run < 2000; run += 1) {
    const lines = Array.from({ length: between(1, 5) }, () => between(0, 400));
    const funds = Array.from({ length: between(0, 4) }, () =>
      fund(
        between(0, 500),
        lines.map(() => next() < 0.6),
        next() < 0.8,
      ),
    );
    const shares = shareFunds(lines, funds);
    const rest =
      lines.reduce((sum, amount) => sum + amount, 0) -
      shares.reduce((sum, { selected }) => sum + selected, 0);
    for (const [index, { selected, eligible }] of shares.entries()) {
      expect(selected).toBeGreaterThanOrEqual(0);
      expect(selected).toBeLessThanOrEqual(Math.min(eligible, funds[index]?.left ?? 0));
    }
    const total = lines.reduce((sum, amount) => sum + amount, 0);
    // A cart below 50 can't reach the minimum, so the bound drops to its total: with 40 to pay, a
    // fund of 10 gives everything back.
    expect(rest === 0 || rest >= Math.min(total, 50)).toBe(true);
  }
});
