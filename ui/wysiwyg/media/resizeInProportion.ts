import type { Direction } from "./directions";
import type { Distance } from "./DragHandle";

export interface Size {
  width: number;
  height: number;
}

/** The size after a side or corner was dragged. The proportions are those of the start. */
export const resizeInProportion = (
  { width, height }: Size,
  min: Size,
  direction: Direction,
  { x, y }: Distance,
): Size => {
  const ratio = width / height;
  const wanted =
    direction === "top"
      ? width - y * ratio
      : direction === "bottom"
        ? width + y * ratio
        : direction.includes("left")
          ? width - x
          : width + x;
  const resized = Math.max(wanted, min.width, min.height * ratio);
  return { width: Math.round(resized), height: Math.round(resized / ratio) };
};
