/*
 * Moves a centred area of half the picture's size, each case listing just the edges that change,
 * and then the whole picture, which has no room to move.
 */
import { expect, test } from "vitest";
import { moveArea, wholePicture, type CropHandle } from "./cropArea";

const half = { left: 0.25, top: 0.25, right: 0.75, bottom: 0.75 };

// In the last case left stops at 0.75 - 0.05 and bottom at 0.25 + 0.05.
test.each<[string, CropHandle, number, number, object]>([
  ["stops at the edge with its size kept", "middle", 1, 0, { left: 0.5, right: 1 }],
  ["moves the corner's two edges only", "top left", -0.125, 0.25, { left: 0.125, top: 0.5 }],
  ["keeps a corner inside the picture", "bottom right", 9, 9, { right: 1, bottom: 1 }],
  ["never turns over", "bottom left", 9, -9, { left: 0.7, bottom: 0.3 }],
])("%s", (_case, handle, x, y, changes) => {
  expect(moveArea(half, handle, x, y)).toEqual({ ...half, ...changes });
});

test("the whole picture can't be moved", () => {
  expect(moveArea(wholePicture, "middle", 0.5, -0.5)).toEqual(wholePicture);
});
