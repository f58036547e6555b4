import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";

/** The part of a search that a new text leaves alone: the map, and the area that it shows. */
export const searchedPlace = ({ show_map, bounds, lat, lng }: CatalogSearch): CatalogSearch => ({
  ...(show_map !== undefined && { show_map }),
  ...(bounds !== undefined && lat !== undefined && lng !== undefined && { bounds, lat, lng }),
});
