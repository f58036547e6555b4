/*
 * Checks that a dragged box keeps its proportions and stops at its smallest size.
 */
import { expect, test } from "vitest";
import { resizeInProportion } from "./resizeInProportion";

const video = { width: 640, height: 360 };
const min = { width: 160, height: 90 };

// Pulling the top down by 180 takes 180 × 640 / 360 = 320 from the width. The last case would
// leave a width of 1, which is raised to 160.
test.each([
  ["right", { x: -320, y: 50 }, { width: 320, height: 180 }],
  ["left", { x: -320, y: 0 }, { width: 960, height: 540 }],
  ["top", { x: 0, y: 180 }, { width: 320, height: 180 }],
  ["bottom", { x: 0, y: 180 }, { width: 960, height: 540 }],
  ["top-left", { x: 320, y: 0 }, { width: 320, height: 180 }],
  ["bottom-right", { x: -639, y: -359 }, min],
] as const)("dragging the %s keeps the proportions", (direction, distance, size) => {
  expect(resizeInProportion(video, min, direction, distance)).toEqual(size);
});

test("the smaller side decides where shrinking stops", () => {
  // The ratio is 4, so a height of 90 needs a width of 360. That outweighs both the wanted 100 and
  // the smallest width of 160.
  const panorama = { width: 800, height: 200 };
  expect(resizeInProportion(panorama, min, "right", { x: -700, y: 0 })).toEqual({
    width: 360,
    height: 90,
  });
});
