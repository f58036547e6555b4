import { useState } from "react";
import { useMap, useMapEvent } from "react-leaflet";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { visibleBounds } from "./leafletBounds";

/**
 * The map's zoom and visible rectangle. A new zoom counts once zooming has paused, and its rectangle
 * with it: the points of a near view must never be drawn over a far one.
 */
export const useSettledView = (delay = 200) => {
  const map = useMap();
  const read = () => ({ zoom: map.getZoom(), bounds: visibleBounds(map) });
  const [view, setView] = useState(read);
  const settle = useDebouncedCallback(setView, delay);
  useMapEvent("moveend", () => {
    const next = read();
    settle(next);
    if (next.zoom === view.zoom) settle.flush();
  });
  return view;
};
