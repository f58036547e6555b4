import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { Marker, useMap } from "react-leaflet";
import { CatalogMapMarker } from "./CatalogMapMarker";
import { CatalogMapWarning } from "./CatalogMapWarning";
import { clustersIn, createClusterIndex } from "./clusters";
import { isInBounds, parseBoundsSearchParam } from "./mapBounds";
import { clusterIcon } from "./mapIcons";
import { campaignsInBounds, campaignsToGeoFeatures, type MapCampaign } from "./mapPoints";
import { useMapBounds, useMapZoom } from "./useMapZoom";

interface CatalogMapItemsProps {
  items: readonly MapCampaign[];
  /** Of the searched area. */
  bounds: string | undefined;
  hasNextPage: boolean;
  loading: boolean;
}

/** The points of sale in the searched area; near ones are drawn as one, with their count. */
export const CatalogMapItems = ({ items, bounds, hasNextPage, loading }: CatalogMapItemsProps) => {
  const { t } = useTranslation("catalog");
  const map = useMap();
  const zoom = useMapZoom();
  const visible = useMapBounds();

  const area = useMemo(() => parseBoundsSearchParam(bounds), [bounds]);
  // Built anew only with other points: zooming asks the same index.
  const index = useMemo(
    () => createClusterIndex(campaignsToGeoFeatures(campaignsInBounds(items, area)), map.getZoom()),
    [items, area, map],
  );
  const features = useMemo(() => (area ? clustersIn(index, area, zoom) : []), [index, area, zoom]);

  return (
    <>
      {features.map(({ id, properties, geometry }) => {
        const [lng = 0, lat = 0] = geometry.coordinates;
        if (!isInBounds(visible, { lat, lng })) return null;
        if ("item" in properties)
          return <CatalogMapMarker key={id} campaign={properties.item} lat={lat} lng={lng} />;
        const { cluster_id: clusterId, point_count: count } = properties;
        return (
          <Marker
            key={`cluster-${lat},${lng}`}
            position={[lat, lng]}
            icon={clusterIcon(count)}
            title={t("components.CatalogMapItems.cluster", { count })}
            eventHandlers={{
              click: () =>
                map.flyTo([lat, lng], index.getClusterExpansionZoom(clusterId), { duration: 1 }),
            }}
          />
        );
      })}
      {hasNextPage && !loading && <CatalogMapWarning key={bounds} />}
    </>
  );
};
