/*
 * Cuts a closed shape down to a box. The points pass through the four sides in turn, and each side
 * works on what the one before it left; points exactly on an edge stay.
 */
import type { Point } from "./project";

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const sides: readonly {
  axis: 0 | 1;
  edge: keyof Box;
  keeps: (value: number, edge: number) => boolean;
}[] = [
  { axis: 0, edge: "left", keeps: (value, edge) => value >= edge },
  { axis: 0, edge: "right", keeps: (value, edge) => value <= edge },
  { axis: 1, edge: "top", keeps: (value, edge) => value >= edge },
  { axis: 1, edge: "bottom", keeps: (value, edge) => value <= edge },
];

/** The part of a shape inside the box, one side after the other. */
export const clipShape = (shape: readonly Point[], box: Box): readonly Point[] =>
  sides.reduce<readonly Point[]>((points, { axis, edge, keeps }) => {
    const limit = box[edge];
    return points.flatMap((point, i) => {
      // For the first point this is the last one, which closes the shape.
      const before = points.at(i - 1)!;
      const isIn = keeps(point[axis], limit);
      if (isIn === keeps(before[axis], limit)) return isIn ? [point] : [];
      // The two points lie on different sides of the limit, so the divisor isn't 0. With a left
      // limit of 0, going from x -2 to x 2 gives 0.5, halfway.
      const part = (limit - before[axis]) / (point[axis] - before[axis]);
      const crossing: Point = [
        before[0] + part * (point[0] - before[0]),
        before[1] + part * (point[1] - before[1]),
      ];
      return isIn ? [crossing, point] : [crossing];
    });
  }, shape);
