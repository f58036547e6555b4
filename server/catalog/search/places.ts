/*
 * Turns the place parameters of a search into one test on points, and measures distances between
 * points. `areaOf` runs once per search, and its `contains` is then asked about the stores of each
 * record. Only a search around a point has a centre, which the caller uses to order hits by
 * distance.
 */
import { FilterError } from "./filters";

export interface Point {
  lat: number;
  lng: number;
}

interface Area {
  contains: (point: Point) => boolean;
  /** Distances order the hits of a search around a point. */
  centre?: Point;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In metres. */
export const distance = (a: Point, b: Point): number => {
  const [dLat, dLng] = [radians(b.lat - a.lat) / 2, radians(b.lng - a.lng) / 2];
  // The haversine formula, which is why the differences above are halved. One degree of latitude
  // comes out as about 111,195 metres.
  const h =
    Math.sin(dLat) ** 2 + Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * Math.sin(dLng) ** 2;
  return 12_742_000 * Math.asin(Math.sqrt(h));
};

const inBox =
  ([a = 0, b = 0, c = 0, d = 0]: number[]) =>
  ({ lat, lng }: Point) =>
    lat >= Math.min(a, c) &&
    lat <= Math.max(a, c) &&
    lng >= Math.min(b, d) &&
    lng <= Math.max(b, d);

/** `ring` alternates latitudes and longitudes. */
const inRing =
  (ring: number[]) =>
  ({ lat, lng }: Point) => {
    let isInside = false;
    // `j` starts at the last pair, so the edge from the last corner back to the first is tested
    // without the caller repeating it.
    for (let i = 0, j = ring.length - 2; i < ring.length; j = i, i += 2) {
      const [latI = 0, lngI = 0, latJ = 0, lngJ = 0] = [ring[i], ring[i + 1], ring[j], ring[j + 1]];
      // Counts the edges crossed on one side of the point; an odd number means inside. The first
      // comparison fails for edges of constant latitude, so the division never meets a zero.
      if (latI > lat !== latJ > lat && lng < ((lngJ - lngI) * (lat - latI)) / (latJ - latI) + lngI)
        isInside = !isInside;
    }
    return isInside;
  };

export interface PlaceParameters {
  aroundLatLng?: string;
  aroundRadius?: number | "all";
  insideBoundingBox?: number[][];
  insidePolygon?: number[][];
}

const defaultRadius = 50_000;

/** The searched area, or nothing when a search is for everywhere. Boxes and polygons come before a radius. */
export const areaOf = (parameters: PlaceParameters): Area | undefined => {
  const {
    aroundLatLng,
    aroundRadius = defaultRadius,
    insideBoundingBox = [],
    insidePolygon = [],
  } = parameters;
  const shapes = [...insideBoundingBox.map(inBox), ...insidePolygon.map(inRing)];
  if (shapes.length) return { contains: (point) => shapes.some((contains) => contains(point)) };
  if (!aroundLatLng) return undefined;
  const [lat = Number.NaN, lng = Number.NaN] = aroundLatLng.split(",").map(Number);
  // The sum is NaN if either number is, so this catches both "45" and "x,4". Blanks around the
  // numbers do no harm.
  if (Number.isNaN(lat + lng)) throw new FilterError("aroundLatLng: not a point");
  const centre = { lat, lng };
  return {
    centre,
    contains: (point) => aroundRadius === "all" || distance(point, centre) <= aroundRadius,
  };
};
