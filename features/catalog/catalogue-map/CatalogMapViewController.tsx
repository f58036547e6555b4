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

/** Flies to a first view whenever the address has none, and shows the rest once an area is searched. */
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
  const flownTo = useRef<string>(undefined);

  useEffect(() => {
    if (!needsFlight) flownTo.current = undefined;
    if (!needsFlight || !isMapLoaded || loading) return;
    const { center, zoom, duration } = opening;
    // A region chosen on the way changes the destination; anything else lets the flight go on.
    const destination = `${center.lat},${center.lng}`;
    if (flownTo.current === destination) return;
    flownTo.current = destination;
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
