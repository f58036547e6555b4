import { frenchRegions } from "../../../core/places/frenchRegions";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";

/** Where a search looks: in a region, in a map's area, or around a point. */
export type SearchLocation = Pick<CatalogSearch, "province" | "lat" | "lng" | "bounds" | "radius">;

export const searchLocation = ({
  province,
  lat,
  lng,
  bounds,
  radius,
}: CatalogSearch): SearchLocation | undefined => {
  if (province) {
    const region = frenchRegions.find(({ code }) => code === province);
    return { province, ...(region && { lat: region.lat, lng: region.lng }) };
  }
  if (lat === undefined || lng === undefined) return undefined;
  if (bounds) return { lat, lng, bounds };
  return radius === undefined ? undefined : { lat, lng, radius };
};
