import type { LatLngExpression, Map as LeafletMap } from "leaflet";
import { prefersStillness } from "../../../ui/theme/motion";

/** In as many seconds as given; at once for those who want no motion. */
export const flyTo = (map: LeafletMap, to: LatLngExpression, zoom: number, duration?: number) => {
  const animate = !prefersStillness();
  map.flyTo(to, zoom, { animate, ...(duration !== undefined && { duration }) });
};
