/*
 * Prepares everything the map paints, once, when the module loads. Stored coordinates are
 * projected to fractions of the world's square, hand-listed lines and spots are rounded into
 * curves, and each result gets its limits. Drawing a tile then only compares limits and scales
 * points, whatever the zoom.
 */
import { createRandom, hashText } from "../random";
import type { Box } from "./clip";
import land from "./data/land.json";
import { places } from "./data/places";
import { roads } from "./data/roads";
import { lakes, rivers, type Line } from "./data/waters";
import { woods } from "./data/woods";
import { project, type Point } from "./project";

/** Coastlines and borders are stored as steps of a thousandth of a degree. */
const unpack = (text: string): Point[] => {
  const steps = text.split(" ").map(Number);
  const points: Point[] = [];
  let [lng, lat] = [0, 0];
  // Longitude comes before latitude, and each pair is added to the sum so far. "2350 48850 10 -5"
  // gives 2.35, 48.85 and then 2.36, 48.845, so one changed pair moves every point after it.
  for (let i = 0; i < steps.length; i += 2) {
    lng += steps[i]! / 1000;
    lat += steps[i + 1]! / 1000;
    points.push(project(lat, lng));
  }
  return points;
};

/** A curve through every point of a line; `isClosed` also curves from its end to its start. */
const smooth = (line: readonly Point[], isClosed = false): readonly Point[] => {
  // A closed line wraps around at both ends, where -1 means the last point. An open one repeats
  // its end points, which stand in for the missing neighbours.
  const at = (i: number) =>
    isClosed ? line.at(i % line.length)! : line[Math.min(line.length - 1, Math.max(0, i))]!;
  const count = isClosed ? line.length : line.length - 1;
  // Five steps for each stretch and one to finish: an open line of three points gives 11. At t = 0
  // the formula yields the point itself, so the curve runs through it; a closed line ends on its
  // first point again.
  return Array.from({ length: count * 5 + 1 }, (_, step): Point => {
    const [i, t] = [Math.floor(step / 5), (step % 5) / 5];
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const along = (axis: 0 | 1) =>
      from[axis] +
      0.5 *
        t *
        (to[axis] -
          before[axis] +
          t *
            (2 * before[axis] -
              5 * from[axis] +
              4 * to[axis] -
              after[axis] +
              t * (3 * (from[axis] - to[axis]) + after[axis] - before[axis])));
    return [along(0), along(1)];
  });
};

const projected = (line: Line, isClosed = false) =>
  smooth(
    line.map(([lat, lng]) => project(lat, lng)),
    isClosed,
  );
/**
 * Roads name their towns, so each name used there must be in places, or loading fails. Of two
 * places with one name the later counts.
 */
const positions = new Map(places.map(([name, lat, lng]) => [name, [lat, lng] as const]));

/** An uneven spot of ground around a place. */
const patch = (name: string, lat: number, lng: number, kilometres: number) => {
  const random = createRandom(hashText(name));
  const edge = Array.from({ length: 14 }, (_, i) => {
    const angle = (i / 14) * 2 * Math.PI;
    // A degree of latitude is about 111 kilometres. Degrees of longitude shrink towards the poles,
    // so the division by the cosine below widens them again: at 60 degrees north it doubles them,
    // and the spot stays round.
    const degrees = (kilometres / 111) * (0.75 + 0.5 * random.next());
    return project(
      lat + Math.sin(angle) * degrees,
      lng + (Math.cos(angle) * degrees) / Math.cos((lat * Math.PI) / 180),
    );
  });
  return smooth(edge, true);
};

/** In kilometres, by the rank of a town. */
const townRadius = [0, 13, 7, 4.2, 2.6, 1.5];

export interface Shape extends Box {
  points: readonly Point[];
}

/** With its limits, which tell quickly where it doesn't show. */
const measured = (points: readonly Point[]): Shape => {
  // Without points the limits become infinite the wrong way round, so such a shape overlaps no
  // tile.
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return {
    points,
    left: Math.min(...xs),
    right: Math.max(...xs),
    top: Math.min(...ys),
    bottom: Math.max(...ys),
  };
};

/**
 * Ranks from 6 on get no built-up ground, which also keeps the rank within the list of radii.
 * Lakes and woods are closed curves, rivers and roads open ones.
 */
export const shapes = {
  land: land.land.map(unpack).map(measured),
  borders: land.borders.map(unpack).map(measured),
  towns: places
    .filter(([, , , rank]) => rank < 6)
    .map(([name, lat, lng, rank]) => measured(patch(name, lat, lng, townRadius[rank]!))),
  woods: woods.map((wood) => measured(patch(...wood))),
  lakes: lakes.map((lake) => measured(projected(lake, true))),
  rivers: rivers.map((river) => measured(projected(river))),
  roads: roads.map((road) => measured(projected(road.map((name) => positions.get(name)!)))),
};
