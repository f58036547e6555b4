import { useMemo, useState } from "react";
import { useMap } from "react-leaflet";
import { CatalogMapCluster } from "./CatalogMapCluster";
import { CatalogMapMarker } from "./CatalogMapMarker";
import { CatalogMapSelection } from "./CatalogMapSelection";
import { CatalogMapWarning } from "./CatalogMapWarning";
import { clustersIn, createClusterIndex, isCluster } from "./clusters";
import { isInBounds, parseBoundsSearchParam } from "./mapBounds";
import {
  campaignsInBounds,
  campaignsToGeoFeatures,
  type CampaignPoint,
  type MapCampaign,
} from "./mapPoints";
import { useSettledView } from "./useSettledView";

interface CatalogMapItemsProps {
  items: readonly MapCampaign[];
  /** Of the searched area. */
  bounds: string | undefined;
  hasNextPage: boolean;
  loading: boolean;
}

/** The points of sale in the searched area; near ones are drawn as one, with their count. */
export const CatalogMapItems = ({ items, bounds, hasNextPage, loading }: CatalogMapItemsProps) => {
  const map = useMap();
  const { zoom, bounds: visible } = useSettledView();

  const area = useMemo(() => parseBoundsSearchParam(bounds), [bounds]);
  // Built anew only with other points: zooming asks the same index.
  const index = useMemo(
    () => createClusterIndex(campaignsToGeoFeatures(campaignsInBounds(items, area)), map.getZoom()),
    [items, area, map],
  );
  const features = useMemo(() => (area ? clustersIn(index, area, zoom) : []), [index, area, zoom]);

  const [selected, setSelected] = useState<CampaignPoint>();

  return (
    <>
      {features.map((feature) => {
        const { id, geometry } = feature;
        const [lng = 0, lat = 0] = geometry.coordinates;
        if (!isInBounds(visible, { lat, lng })) return null;
        return isCluster(feature) ? (
          <CatalogMapCluster
            key={`cluster-${lat},${lng}`}
            lat={lat}
            lng={lng}
            count={feature.properties.point_count}
            clusterId={feature.properties.cluster_id}
            index={index}
          />
        ) : (
          <CatalogMapMarker
            key={id}
            point={feature}
            isSelected={id === selected?.id}
            onSelect={setSelected}
          />
        );
      })}
      {selected && (
        <CatalogMapSelection
          key={selected.id}
          point={selected}
          onClose={() => setSelected((current) => (current === selected ? undefined : current))}
        />
      )}
      {hasNextPage && !loading && <CatalogMapWarning key={bounds} />}
    </>
  );
};
