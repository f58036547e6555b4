import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";

/** These are no filters, or count together as one place. */
const notCounted = new Set(["q", "show_map", "lat", "lng", "radius", "bounds"]);

export const countActiveFilters = (search: CatalogSearch): number => {
  const { lat, lng, radius } = search;
  const isAroundPoint = [lat, lng, radius].every((value) => value !== undefined);
  const values = Object.entries(search)
    .filter(([key]) => !notCounted.has(key))
    .flatMap(([, value]) => value)
    .filter(Boolean);
  return values.length + (isAroundPoint ? 1 : 0);
};

const isBlank = (value: unknown) =>
  value === undefined ||
  (Array.isArray(value) && !value.length) ||
  (typeof value === "string" && !value.trim());

/** Whether a search is for everything. */
export const isEmptyCatalogSearch = (
  search: CatalogSearch | undefined,
  ignored: readonly (keyof CatalogSearch)[] = [],
): boolean => {
  const skipped: readonly string[] = ["show_map", ...ignored];
  return Object.entries(search ?? {}).every(
    ([key, value]) => skipped.includes(key) || isBlank(value),
  );
};
