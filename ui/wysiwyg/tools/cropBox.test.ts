import { expect, test } from "vitest";
import { moveCropBox, resizeCropBox, wholePicture } from "./cropBox";

const middle = { left: 0.25, top: 0.25, right: 0.75, bottom: 0.75 };

test("a moved frame keeps its size at the picture's edge", () => {
  expect(moveCropBox(middle, { x: 2, y: -0.125 })).toEqual({
    left: 0.5,
    top: 0.125,
    right: 1,
    bottom: 0.625,
  });
});

test.each([
  ["top-left", { x: 0.25, y: 0.5 }, { ...wholePicture, left: 0.25, top: 0.5 }],
  ["right", { x: -0.5, y: -0.5 }, { ...wholePicture, right: 0.5 }],
  ["bottom", { x: 0, y: 3 }, wholePicture],
  ["left", { x: 3, y: 0 }, { ...wholePicture, left: 0.95 }],
] as const)("the %s of the frame stays within the picture", (direction, distance, box) => {
  expect(resizeCropBox(wholePicture, direction, distance)).toEqual(box);
});
