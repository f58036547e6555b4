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
      const before = points.at(i - 1)!;
      const isIn = keeps(point[axis], limit);
      if (isIn === keeps(before[axis], limit)) return isIn ? [point] : [];
      const part = (limit - before[axis]) / (point[axis] - before[axis]);
      const crossing: Point = [
        before[0] + part * (point[0] - before[0]),
        before[1] + part * (point[1] - before[1]),
      ];
      return isIn ? [crossing, point] : [crossing];
    });
  }, shape);

/** The stretches of a line that may show in the box. */
export const clipLine = (line: readonly Point[], box: Box): (readonly Point[])[] => {
  const stretches: Point[][] = [];
  let last = -1;
  for (let i = 1; i < line.length; i++) {
    const [from, to] = [line[i - 1]!, line[i]!];
    if (
      Math.max(from[0], to[0]) < box.left ||
      Math.min(from[0], to[0]) > box.right ||
      Math.max(from[1], to[1]) < box.top ||
      Math.min(from[1], to[1]) > box.bottom
    )
      continue;
    if (last === i - 1) stretches.at(-1)!.push(to);
    else stretches.push([from, to]);
    last = i;
  }
  return stretches;
};
