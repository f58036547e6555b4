import type { Map as LeafletMap } from "leaflet";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { MapContainer, TileLayer, ZoomControl } from "react-leaflet";
import "leaflet/dist/leaflet.css";
import { links } from "../../../core/settings/links";
import { cn } from "../../../ui/cn";
import { Loader } from "../../../ui/controls/Loader";
import { useDelayed } from "../../../ui/lists/useDelayed";
import { CatalogMapContainerSetup } from "./CatalogMapContainerSetup";
import { CatalogMapError } from "./CatalogMapError";
import { CatalogMapItems } from "./CatalogMapItems";
import { CatalogMapSearchBounds } from "./CatalogMapSearchBounds";
import { CatalogMapViewController } from "./CatalogMapViewController";
import { useUserStadiaMapsApiKeyQuery } from "./CatalogueMap.generated";
import { closestZoom } from "./clusters";
import { focusInPlace } from "./focusInPlace";
import { corners } from "./leafletBounds";
import "./map.css";
import { MapAttribution } from "./MapAttribution";
import { placeWithin } from "./mapPlace";
import type { MapCampaign } from "./mapPoints";
import { defaultMapCenter, initialMapZoom, openingView } from "./mapView";
import { useMapSearch } from "./useMapSearch";

interface CatalogMapProps {
  items: readonly MapCampaign[];
  loading: boolean;
  /** The search found more than one answer can hold. */
  hasNextPage: boolean;
  className?: string;
}

/** The found campaigns where they can be used. */
export const CatalogMap = ({ items, loading, hasNextPage, className }: CatalogMapProps) => {
  const { t } = useTranslation("catalog");
  const { search, replaceSearch } = useMapSearch();
  const { data, loading: isKeyLoading, error, refetch } = useUserStadiaMapsApiKeyQuery();
  const [map, setMap] = useState<LeafletMap | null>(null);
  const [isMapLoaded, setIsMapLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [identity, setIdentity] = useState("main-map");
  // A quick answer doesn't veil the map.
  const isSlow = useDelayed(loading, 300);
  const opening = openingView(search);
  const frame = cn("relative isolate flex overflow-hidden bg-neutral-lightest", className);

  const hasNoKey = !isKeyLoading && !data?.stadiaKey;
  useEffect(() => {
    if (hasNoKey) console.error("Stadia Maps API key not found", error);
  }, [hasNoKey, error]);

  useEffect(() => {
    if (map) focusInPlace(map);
  }, [map]);

  const refresh = () => {
    setIsMapLoaded(false);
    setHasFailed(false);
    setIdentity(`main-map-${Date.now()}`);
    if (hasNoKey) void refetch().catch(() => {});
  };

  if (isKeyLoading)
    return (
      <div className={frame}>
        <Loader className="m-auto" />
      </div>
    );
  if (hasFailed || error || !data?.stadiaKey)
    return (
      <div className={frame}>
        <CatalogMapError onRefresh={refresh} />
      </div>
    );
  return (
    <section aria-label={t("components.CatalogMap.label")} className={frame}>
      <MapContainer
        key={identity}
        ref={setMap}
        {...(placeWithin(search.bounds) ??
          ("bounds" in opening
            ? { bounds: corners(opening.bounds) }
            : { center: defaultMapCenter, zoom: initialMapZoom }))}
        minZoom={6}
        zoomControl={false}
        attributionControl={false}
        className="catalogue-map"
      >
        <TileLayer
          maxZoom={closestZoom}
          url={`${links.APP_MAP_TILES_URL}/tiles/osm_bright/{z}/{x}/{y}.png?api_key=${encodeURIComponent(data.stadiaKey)}`}
          eventHandlers={{
            load: () => setIsMapLoaded(true),
            tileerror: (event) => {
              console.error("Tile error", event);
              setHasFailed(true);
            },
          }}
        />
        <ZoomControl
          zoomInTitle={t("components.CatalogMap.zoomIn")}
          zoomOutTitle={t("components.CatalogMap.zoomOut")}
        />
        {map && (
          <CatalogMapViewController
            map={map}
            loading={isSlow}
            search={search}
            isMapLoaded={isMapLoaded}
            navigate={replaceSearch}
          >
            <CatalogMapItems
              items={items}
              bounds={search.bounds}
              hasNextPage={hasNextPage}
              loading={isSlow}
            />
            <CatalogMapSearchBounds />
            <CatalogMapContainerSetup />
          </CatalogMapViewController>
        )}
        <MapAttribution />
      </MapContainer>
      {isSlow && (
        <div className="absolute inset-0 z-1001 grid place-items-center bg-white/70 transition-opacity delay-200 starting:opacity-0">
          <Loader />
        </div>
      )}
    </section>
  );
};
