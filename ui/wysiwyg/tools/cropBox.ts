import type { Direction } from "../media/directions";
import type { Distance } from "../media/DragHandle";

/** Edges as shares of the picture's width and height. */
export interface CropBox {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const wholePicture: CropBox = { left: 0, top: 0, right: 1, bottom: 1 };

const smallest = 0.05;
const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

export const moveCropBox = (box: CropBox, { x, y }: Distance): CropBox => {
  const right = clamp(x, -box.left, 1 - box.right);
  const down = clamp(y, -box.top, 1 - box.bottom);
  return {
    left: box.left + right,
    top: box.top + down,
    right: box.right + right,
    bottom: box.bottom + down,
  };
};

/** Moves the edges that a side or corner belongs to, within the picture. */
export const resizeCropBox = (box: CropBox, direction: Direction, { x, y }: Distance): CropBox => ({
  left: direction.includes("left") ? clamp(box.left + x, 0, box.right - smallest) : box.left,
  top: direction.includes("top") ? clamp(box.top + y, 0, box.bottom - smallest) : box.top,
  right: direction.includes("right") ? clamp(box.right + x, box.left + smallest, 1) : box.right,
  bottom: direction.includes("bottom") ? clamp(box.bottom + y, box.top + smallest, 1) : box.bottom,
});
