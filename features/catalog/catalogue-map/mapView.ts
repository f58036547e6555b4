import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import {
  boundsToSearchParam,
  isSimilarBounds,
  parseBoundsSearchParam,
  type Bounds,
} from "./mapBounds";

export const initialMapZoom = 8;
export const defaultFlyToZoom = 10;
const provinceFlyToZoom = 9;
export const defaultMapCenter = { lat: 48.8566, lng: 2.3522 };

type Place = typeof defaultMapCenter;

/** What the map shows. */
export interface MapView {
  center: Place;
  bounds: Bounds;
}

type OpeningView =
  | { bounds: Bounds }
  | { center: Place; zoom: number; /** In seconds. */ duration: number };

/** Where a map opens: on the area of its address, else it flies to the region, or to the capital. */
export const openingView = ({ bounds, lat, lng, province }: CatalogSearch): OpeningView => {
  const searched = parseBoundsSearchParam(bounds);
  if (searched) return { bounds: searched };
  if (lat && lng && province && !bounds)
    return { center: { lat, lng }, zoom: provinceFlyToZoom, duration: 3 };
  return { center: defaultMapCenter, zoom: defaultFlyToZoom, duration: 1 };
};

/**
 * The search after the map has moved by itself or by hand: the first view becomes the searched area,
 * and stays it until the person asks for another one.
 */
export const mapSearchParams = (search: CatalogSearch, { center, bounds }: MapView) => {
  const { lat, lng, province } = search;
  const hasArea = Boolean(parseBoundsSearchParam(search.bounds));
  return {
    ...search,
    lat: (hasArea && lat) || center.lat,
    lng: (hasArea && lng) || center.lng,
    bounds: hasArea ? search.bounds : boundsToSearchParam(bounds),
    province: (!hasArea && province) || "",
    radius: undefined,
  };
};

/** The search in what is visible now. A region stays only while it still is what one looks at. */
export const visibleAreaParams = (search: CatalogSearch, { center, bounds }: MapView) => ({
  ...search,
  ...center,
  bounds: boundsToSearchParam(bounds),
  radius: undefined,
  province: isSimilarBounds(parseBoundsSearchParam(search.bounds), bounds)
    ? search.province
    : undefined,
});
