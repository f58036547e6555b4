import type { Map as LeafletMap } from "leaflet";

let last: { area: string | undefined; center: [number, number]; zoom: number } | undefined;

/** Notes what the map shows while it searches an area; the address holds that area alone. */
export const keepPlace = (map: LeafletMap, area: string | undefined) => {
  const { lat, lng } = map.getCenter();
  last = { area, center: [lat, lng], zoom: map.getZoom() };
};

/** Where the map stood when it searched the area, for whoever comes back from a campaign. */
export const placeWithin = (area: string | undefined) => {
  if (!area || last?.area !== area) return undefined;
  const { center, zoom } = last;
  return { center, zoom };
};
