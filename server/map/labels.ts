import { frenchRegions } from "../../core/places/frenchRegions";
import { countries, places } from "./data/places";
import { widthOf } from "./letters";
import { project, tileSize } from "./project";

export interface Label {
  text: string;
  /** In pixels of the whole world at the zoom asked for. */
  x: number;
  y: number;
  width: number;
  kind: "country" | "region" | "town";
  size: number;
}

/** In parts of the letters' size. */
export const letterSpacing = { country: 0.12, region: 0.12, town: 0 };

/** The zoom from which the names of each rank of town show. */
const firstZoom = [0, 0, 5, 7, 8, 10, 13];

const candidates = (zoom: number): Omit<Label, "width">[] => {
  const world = tileSize * 2 ** zoom;
  const at = (lat: number, lng: number) => {
    const [x, y] = project(lat, lng);
    return { x: x * world, y: y * world };
  };
  return [
    ...places
      .filter(([, , , rank]) => zoom >= firstZoom[rank]!)
      .map(([text, lat, lng, rank]) => ({
        text,
        ...at(lat, lng),
        kind: "town" as const,
        size: Math.max(11, 17 - 2 * rank) + (zoom > 10 && rank < 5 ? 2 : 0),
      })),
    ...(zoom >= 6 && zoom < 10 ? frenchRegions : []).map(({ name, code, lat, lng }) => ({
      text: name.toUpperCase(),
      // The centre stated for Normandy lies to its east.
      ...at(lat, code === "28" ? 0.2 : lng),
      kind: "region" as const,
      size: 10,
    })),
    ...(zoom >= 4 && zoom < 9 ? countries : []).map(([name, lat, lng]) => ({
      text: name.toUpperCase(),
      ...at(lat, lng),
      kind: "country" as const,
      size: 12,
    })),
  ];
};

const known = new Map<number, readonly Label[]>();

/** The names of one zoom. Where two would touch, only the more important one stands. */
export const labelsAt = (zoom: number): readonly Label[] => {
  const placed: Label[] = [];
  if (known.has(zoom)) return known.get(zoom)!;
  for (const candidate of candidates(zoom)) {
    const width = widthOf(candidate.text, candidate.size, letterSpacing[candidate.kind]);
    const isFree = placed.every(
      (other) =>
        Math.abs(other.x - candidate.x) > (other.width + width) / 2 + 8 ||
        Math.abs(other.y - candidate.y) > (other.size + candidate.size) / 2 + 8,
    );
    if (isFree) placed.push({ ...candidate, width });
  }
  known.set(zoom, placed);
  return placed;
};
