import { useState } from "react";
import { useMap, useMapEvent } from "react-leaflet";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { visibleBounds } from "./leafletBounds";

/** The map's zoom, once zooming has paused. */
export const useMapZoom = (delay = 200): number => {
  const map = useMap();
  const [zoom, setZoom] = useState(() => map.getZoom());
  const update = useDebouncedCallback(setZoom, delay);
  useMapEvent("zoomend", () => update(map.getZoom()));
  return zoom;
};

/** The visible rectangle after the last completed move. */
export const useMapBounds = () => {
  const map = useMap();
  const [bounds, setBounds] = useState(() => visibleBounds(map));
  useMapEvent("moveend", () => setBounds(visibleBounds(map)));
  return bounds;
};
