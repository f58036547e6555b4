/** A rectangle on the map, in degrees. */
export interface Bounds {
  south: number;
  west: number;
  north: number;
  east: number;
}

/** Rounds to the nearest step, halves upward. */
const rounded = (degrees: number, decimals: number) => {
  const steps = 10 ** decimals;
  return Math.round(degrees * steps) / steps;
};

/** The rectangle as the address holds it, if all of its limits are numbers. */
export const boundsToSearchParam = (
  { south, west, north, east }: Bounds,
  decimals = 5,
): string | undefined => {
  const limits = [south, west, north, east];
  return limits.every(Number.isFinite)
    ? limits.map((degrees) => rounded(degrees, decimals)).join(",")
    : undefined;
};

export const parseBoundsSearchParam = (text: string | undefined): Bounds | undefined => {
  const limits = text?.split(",").map((part) => (part.trim() ? Number(part) : Number.NaN)) ?? [];
  if (limits.length !== 4 || !limits.every(Number.isFinite)) return undefined;
  const [south, west, north, east] = limits as [number, number, number, number];
  // Off the globe, the index refuses to search.
  if (Math.abs(south) > 90 || Math.abs(north) > 90) return undefined;
  return { south, west, north, east };
};

export const isInBounds = (
  { south, west, north, east }: Bounds,
  { lat, lng }: { lat: number; lng: number },
): boolean => lat >= south && lat <= north && lng >= west && lng <= east;

const area = ({ south, west, north, east }: Bounds) => (north - south) * (east - west);

/** How much of b lies in a. */
const boundsOverlapPercent = (a: Bounds, b: Bounds): number => {
  const common = {
    south: Math.max(a.south, b.south),
    west: Math.max(a.west, b.west),
    north: Math.min(a.north, b.north),
    east: Math.min(a.east, b.east),
  };
  if (common.north <= common.south || common.east <= common.west) return 0;
  return (area(common) / area(b)) * 100;
};

/** Whether a search in one rectangle does for the other. */
export const isSimilarBounds = (
  a: Bounds | undefined,
  b: Bounds | undefined,
  minOverlap = 40,
  minRatio = 0.25,
): boolean => {
  if (!a || !b) return false;
  const ratio = area(b) / area(a);
  return boundsOverlapPercent(a, b) >= minOverlap && ratio >= minRatio && ratio <= 1 / minRatio;
};
