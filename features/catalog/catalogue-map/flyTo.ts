import type { LatLngExpression, Map as LeafletMap } from "leaflet";

/** In as many seconds as given; at once for those who want no motion. */
export const flyTo = (map: LeafletMap, to: LatLngExpression, zoom: number, duration?: number) => {
  const animate = !matchMedia("(prefers-reduced-motion: reduce)").matches;
  map.flyTo(to, zoom, { animate, ...(duration !== undefined && { duration }) });
};
