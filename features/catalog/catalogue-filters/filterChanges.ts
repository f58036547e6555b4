import { frenchRegions } from "../../../core/places/frenchRegions";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";

export const defaultRadiusKm = 50;
export const minRadiusKm = 1;
export const maxRadiusKm = 100;

/** What pressing a checkbox is meant to do. "Indeterminate" clears a group's own mark alone. */
export type Wish = "add" | "remove" | "indeterminate";

/** A list without entries leaves the address. */
export const toggled = <Value>(
  values: readonly Value[] = [],
  value: Value,
  wish: Wish = values.includes(value) ? "remove" : "add",
): Value[] | undefined => {
  const others = values.filter((other) => other !== value);
  const next = wish === "add" ? [...others, value] : others;
  return next.length ? next : undefined;
};

type Place = Pick<CatalogSearch, "lat" | "lng" | "bounds" | "radius" | "province">;

export const nowhere = {
  lat: undefined,
  lng: undefined,
  bounds: undefined,
  radius: undefined,
  province: undefined,
} satisfies Place;

export const inRegion = (code: string | undefined): Place => {
  const region = frenchRegions.find((known) => known.code === code);
  return region ? { ...nowhere, province: region.code, lat: region.lat, lng: region.lng } : nowhere;
};

export const aroundPoint = (lat: number, lng: number, radius = defaultRadiusKm): Place => ({
  ...nowhere,
  lat,
  lng,
  radius,
});

/** Leaves a map where it is. */
export const withoutChosenPlace = ({ lat, lng, bounds }: CatalogSearch): Place =>
  lat !== undefined && lng !== undefined && bounds ? { ...nowhere, lat, lng, bounds } : nowhere;
