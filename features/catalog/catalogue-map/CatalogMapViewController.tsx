import type { Map as LeafletMap } from "leaflet";
import { useEffect, useRef, useState, type ReactNode } from "react";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { flyTo } from "./flyTo";
import { MapSearchSync } from "./MapSearchSync";
import { mapSearchParams, openingView } from "./mapView";

interface CatalogMapViewControllerProps {
  map: LeafletMap;
  loading: boolean;
  search: CatalogSearch;
  isMapLoaded: boolean;
  navigate: (search: CatalogSearch) => void;
  /** What belongs to a searched area. */
  children: ReactNode;
}

/** Flies to the first view when the address has none, and shows the rest once an area is searched. */
export const CatalogMapViewController = ({
  map,
  loading,
  search,
  isMapLoaded,
  navigate,
  children,
}: CatalogMapViewControllerProps) => {
  const opening = openingView(search);
  const needsFlight = "center" in opening;
  const [hasArea, setHasArea] = useState(!needsFlight);
  const hasFlown = useRef(false);

  useEffect(() => {
    if (!needsFlight || !isMapLoaded || loading || hasFlown.current) return;
    hasFlown.current = true;
    const { center, zoom, duration } = opening;
    flyTo(map, center, zoom, duration);
  }, [map, needsFlight, opening, isMapLoaded, loading]);

  return (
    <>
      <MapSearchSync
        map={map}
        search={search}
        mapSearchParams={mapSearchParams}
        navigate={navigate}
        onSync={() => setHasArea(true)}
      />
      {hasArea && children}
    </>
  );
};
