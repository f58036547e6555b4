import type { Map as LeafletMap } from "leaflet";
import type { Bounds } from "./mapBounds";
import type { MapView } from "./mapView";

export const visibleBounds = (map: LeafletMap): Bounds => {
  const bounds = map.getBounds();
  return {
    south: bounds.getSouth(),
    west: bounds.getWest(),
    north: bounds.getNorth(),
    east: bounds.getEast(),
  };
};

export const visibleView = (map: LeafletMap): MapView => {
  const { lat, lng } = map.getCenter();
  return { center: { lat, lng }, bounds: visibleBounds(map) };
};

export const corners = ({ south, west, north, east }: Bounds): [number, number][] => [
  [south, west],
  [north, east],
];
