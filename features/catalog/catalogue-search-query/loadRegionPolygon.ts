import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import type { RegionPolygon } from "./polygones.compressed";

/** The outline of the searched region. Without it a search is for everywhere rather than for nothing. */
export const loadRegionPolygon = async ({
  province,
}: CatalogSearch): Promise<RegionPolygon | undefined> => {
  if (!province) return undefined;
  try {
    const { default: polygons } = await import("./polygones.compressed");
    return polygons.find(({ c }) => c === province);
  } catch (error) {
    console.error("The regions' outlines could not be loaded", error);
    return undefined;
  }
};
