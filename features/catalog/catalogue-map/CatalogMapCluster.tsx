import { memo } from "react";
import { useTranslation } from "react-i18next";
import { Marker, useMap } from "react-leaflet";
import type { ClusterIndex } from "./clusters";
import { flyTo } from "./flyTo";
import { clusterIcon } from "./mapIcons";
import { onPress } from "./onPress";

interface CatalogMapClusterProps {
  lat: number;
  lng: number;
  count: number;
  clusterId: number;
  index: ClusterIndex;
}

/** Near points drawn as one. Pressing it goes to where they part. */
export const CatalogMapCluster = memo(
  ({ lat, lng, count, clusterId, index }: CatalogMapClusterProps) => {
    const { t } = useTranslation("catalog");
    const map = useMap();
    const split = () => flyTo(map, [lat, lng], index.getClusterExpansionZoom(clusterId), 1);
    return (
      <Marker
        position={[lat, lng]}
        icon={clusterIcon(count)}
        title={t("components.CatalogMapItems.cluster", { count })}
        eventHandlers={onPress(split)}
      />
    );
  },
);
