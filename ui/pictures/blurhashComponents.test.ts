/*
 * Checks the rows for ordinary shapes, for both limits, and for a zero side, where the ratio is
 * Infinity or 0.
 */
import { expect, test } from "vitest";
import { blurhashComponents } from "./blurhashComponents";

test.each([
  [400, 300, 3],
  [100, 1000, 6],
  [1000, 100, 2],
  [800, 500, 3],
  [64, 64, 4],
  [0, 10, 6],
  [10, 0, 2],
])("%i × %i px has %i rows", (width, height, componentY) => {
  expect(blurhashComponents(width, height)).toEqual({ componentX: 4, componentY });
});
