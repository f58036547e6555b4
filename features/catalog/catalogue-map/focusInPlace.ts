import type { Map as LeafletMap } from "leaflet";

/**
 * A press on "+" gives the map the focus. The page doesn't scroll for that: the next press would
 * land on "−".
 */
export const focusInPlace = (map: LeafletMap) => {
  const container = map.getContainer();
  container.focus = () => HTMLElement.prototype.focus.call(container, { preventScroll: true });
};
