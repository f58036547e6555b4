import { memo } from "react";
import { Marker } from "react-leaflet";
import { mapPinIcon, selectedMapPinIcon } from "./mapIcons";
import type { CampaignPoint } from "./mapPoints";
import { onPress } from "./onPress";

interface CatalogMapMarkerProps {
  point: CampaignPoint;
  isSelected: boolean;
  onSelect: (point: CampaignPoint) => void;
}

/** A point of sale. Memoised: every move of the map draws the others around it. */
export const CatalogMapMarker = memo(({ point, isSelected, onSelect }: CatalogMapMarkerProps) => {
  const [lng = 0, lat = 0] = point.geometry.coordinates;
  return (
    <Marker
      position={[lat, lng]}
      icon={isSelected ? selectedMapPinIcon : mapPinIcon}
      alt={point.properties.item.name}
      zIndexOffset={isSelected ? 1000 : 0}
      eventHandlers={onPress(() => onSelect(point))}
    />
  );
});
