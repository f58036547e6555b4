import { clipShape, type Box } from "./clip";
import type { Point } from "./project";

/** Where a line bends or ends, seen as a small octagon. */
const joint = ([x, y]: Point, radius: number): Point[] =>
  Array.from({ length: 8 }, (_, i): Point => {
    const angle = (i / 8) * 2 * Math.PI;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });

/** A thick line as shapes that all turn the same way, so that they add up where they overlap. */
const outline = (line: readonly Point[], width: number): Point[][] => {
  const radius = width / 2;
  return line.flatMap((to, i) => {
    const from = line[i - 1];
    const joints = radius > 0.8 ? [joint(to, radius)] : [];
    if (!from) return joints;
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const x = ((to[1] - from[1]) / length) * radius;
    const y = ((from[0] - to[0]) / length) * radius;
    const side: Point[] = [
      [from[0] + x, from[1] + y],
      [to[0] + x, to[1] + y],
      [to[0] - x, to[1] - y],
      [from[0] - x, from[1] - y],
    ];
    return [...joints, side];
  });
};

/** A square picture. Shapes are filled by how much of each pixel they cover, so edges are smooth. */
export class Canvas {
  readonly pixels: Uint8ClampedArray;
  private readonly cover: Float32Array;
  private readonly box: Box;

  constructor(
    readonly size: number,
    ground: readonly number[],
  ) {
    this.pixels = new Uint8ClampedArray(size * size * 3);
    this.pixels.set(ground);
    for (let done = 3; done < this.pixels.length; done *= 2) this.pixels.copyWithin(done, 0, done);
    this.cover = new Float32Array(size * (size + 2));
    this.box = { left: 0, top: 0, right: size, bottom: size };
  }

  fill(shapes: readonly (readonly Point[])[], color: readonly number[]): void {
    let [top, bottom] = [this.size, 0];
    for (const whole of shapes) {
      // Where a side cuts an edge, the point may come out a hair beyond that side.
      const shape = clipShape(whole, this.box).map(([x, y]): Point => [
        Math.min(this.size, Math.max(0, x)),
        Math.min(this.size, Math.max(0, y)),
      ]);
      for (const [i, to] of shape.entries()) {
        this.addEdge(shape.at(i - 1)!, to);
        top = Math.min(top, to[1]);
        bottom = Math.max(bottom, to[1]);
      }
    }
    this.paint(Math.floor(top), Math.min(this.size, Math.ceil(bottom)), color);
  }

  stroke(lines: readonly (readonly Point[])[], width: number, color: readonly number[]): void {
    this.fill(
      lines.flatMap((line) => outline(line, width)),
      color,
    );
  }

  /** Notes, for each row that an edge crosses, how much of the pixels right of it lies inside. */
  private addEdge(a: Point, b: Point): void {
    if (a[1] === b[1]) return;
    const sign = a[1] < b[1] ? 1 : -1;
    const [from, to] = sign > 0 ? [a, b] : [b, a];
    const slope = (to[0] - from[0]) / (to[1] - from[1]);
    let x = from[0];
    for (let row = Math.floor(from[1]); row < Math.min(this.size, to[1]); row++) {
      const height = Math.min(row + 1, to[1]) - Math.max(row, from[1]);
      const next = x + slope * height;
      this.addStep(row * (this.size + 2), Math.min(x, next), Math.max(x, next), sign * height);
      x = next;
    }
  }

  private addStep(start: number, left: number, right: number, amount: number): void {
    const { cover } = this;
    const first = Math.floor(left);
    const last = Math.ceil(right);
    if (last <= first + 1) {
      const outside = (left + right) / 2 - first;
      cover[start + first]! += amount * (1 - outside);
      cover[start + first + 1]! += amount * outside;
      return;
    }
    // The edge crosses several pixels of the row: each gets the part under it.
    const slope = 1 / (right - left);
    let before = 0;
    for (let x = first; x < last; x++) {
      const end = Math.min(x + 1, right);
      const begin = Math.max(x, left);
      const reached = (begin - left) * slope;
      const gained = (end - begin) * slope;
      const covered = reached + gained * (x + 1 - (begin + end) / 2);
      cover[start + x]! += amount * (covered - before);
      before = covered;
    }
    cover[start + last]! += amount * (1 - before);
  }

  private paint(top: number, bottom: number, color: readonly number[]): void {
    const { size, cover, pixels } = this;
    for (let row = top; row < bottom; row++) {
      let sum = 0;
      for (let x = 0, i = row * (size + 2), p = row * size * 3; x < size; x++, i++, p += 3) {
        sum += cover[i]!;
        // In eighths: edges look the same, and few colours make a small file.
        const part = Math.min(8, Math.round(Math.abs(sum) * 8)) / 8;
        if (!part) continue;
        for (let channel = 0; channel < 3; channel++)
          pixels[p + channel]! += (color[channel]! - pixels[p + channel]!) * part;
      }
    }
    cover.fill(0, top * (size + 2), (bottom + 1) * (size + 2));
  }
}
