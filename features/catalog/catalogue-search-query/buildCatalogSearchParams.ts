import type { SearchParamsObject } from "algoliasearch/lite";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { parseBoundsSearchParam, type Bounds } from "../catalogue-map/mapBounds";
import { loadRegionPolygon } from "./loadRegionPolygon";
import { offerTypesForSearchType } from "./offerTypesForSearchType";

const attributes = [
  "objectID",
  "brand",
  "campaignThumbnailUrl",
  "brandLogoUrl",
  "types",
  "categories",
  "name",
  "subventionSchemaIds",
  "status",
];

/** All members must hold, and of a list within them any. */
const facetFiltersOf = ({ type = [], cat = [], internaloffer }: CatalogSearch) => {
  const types = type.flatMap(offerTypesForSearchType).map((offerType) => `types:${offerType}`);
  const categories = cat.map((id) => `categoriesIds:${id}`);
  return [
    ...(types.length ? [types] : []),
    ...(categories.length ? [categories] : []),
    ...(internaloffer ? [`internalForCatalogIds:${internaloffer}`] : []),
  ];
};

const placeOf = (
  area: Bounds | undefined,
  { lat, lng, radius }: CatalogSearch,
): SearchParamsObject => {
  if (area) return { insideBoundingBox: [[area.south, area.west, area.north, area.east]] };
  if (lat === undefined || lng === undefined || !radius) return {};
  return { aroundLatLng: `${lat}, ${lng}`, aroundRadius: Math.round(radius * 1000) };
};

/** What to ask of the index for a search; nothing while a map doesn't know its area yet. */
export const buildCatalogSearchParams = async (
  search: CatalogSearch,
  /** What an allowance can be spent on, in the index's own words. */
  allowanceFilter: string | null | undefined,
  userToken: string,
): Promise<SearchParamsObject | undefined> => {
  const { q, show_map: isMap = false, lat, lng, radius, province } = search;
  // A broken area is none: the index would refuse the whole search.
  const area = parseBoundsSearchParam(search.bounds);
  if (isMap && !area) return undefined;
  const outline = await loadRegionPolygon(search);
  const isMapOfRegion = isMap && province && lat !== undefined && lng !== undefined;
  // The service's own order and rules make no sense within a place.
  const isEverywhere = !area && !radius && !outline;

  return {
    ...(q && { query: q }),
    ...placeOf(area, search),
    ...(outline && !isMapOfRegion && { insidePolygon: outline.p }),
    ...(allowanceFilter && { filters: allowanceFilter }),
    userToken,
    clickAnalytics: true,
    enableReRanking: isEverywhere,
    enableRules: isEverywhere,
    attributesToRetrieve: isMap ? [...attributes, "_geoloc"] : attributes,
    facetFilters: facetFiltersOf(search),
    ...(isMap && { hitsPerPage: 1000 }),
  };
};
