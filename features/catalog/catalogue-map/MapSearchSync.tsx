import type { Map as LeafletMap } from "leaflet";
import { useEffect, useRef } from "react";
import { useMapEvent } from "react-leaflet";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { corners, visibleBounds, visibleView } from "./leafletBounds";
import { isSimilarBounds, parseBoundsSearchParam } from "./mapBounds";
import { keepPlace } from "./mapPlace";
import type { MapView } from "./mapView";

interface MapSearchSyncProps {
  map: LeafletMap;
  search: CatalogSearch;
  mapSearchParams: (search: CatalogSearch, view: MapView) => CatalogSearch;
  navigate: (search: CatalogSearch) => void;
  onSync: () => void;
}

/** Keeps the address and the map's view together, whichever of them changes. */
export const MapSearchSync = ({
  map,
  search,
  mapSearchParams,
  navigate,
  onSync,
}: MapSearchSyncProps) => {
  const shownArea = useRef(search.bounds);

  useMapEvent("moveend", () => {
    const next = mapSearchParams(search, visibleView(map));
    if (next.bounds !== search.bounds) {
      shownArea.current = next.bounds;
      navigate(next);
    }
    keepPlace(map, next.bounds);
    onSync();
  });

  // Back, or a link, may bring another area than the one in view.
  useEffect(() => {
    if (search.bounds === shownArea.current) return;
    shownArea.current = search.bounds;
    const area = parseBoundsSearchParam(search.bounds);
    if (area && !isSimilarBounds(visibleBounds(map), area)) map.fitBounds(corners(area));
  }, [map, search.bounds]);

  // Another area may be searched without a move.
  useEffect(() => keepPlace(map, search.bounds), [map, search.bounds]);

  return null;
};
