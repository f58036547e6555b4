import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useMap } from "react-leaflet";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { getCurrentPosition } from "../user-position/getCurrentPosition";
import { visibleBounds } from "./leafletBounds";
import { boundsToSearchParam } from "./mapBounds";
import { MapOverlay } from "./MapOverlay";
import { defaultFlyToZoom } from "./mapView";
import { useMapSearch } from "./useMapSearch";

/** The button that takes the map, and the search, to where the device is. */
export const CatalogMapContainerSetup = () => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  const map = useMap();
  const { search, replaceSearch } = useMapSearch();
  const [isLocating, setIsLocating] = useState(false);
  const texts = "components.CatalogMapContainerSetup";

  const locate = async () => {
    track("u_catalog_map_click_geolocate");
    setIsLocating(true);
    try {
      const { latitude: lat, longitude: lng } = (await getCurrentPosition()).coords;
      map.once("moveend", () =>
        replaceSearch({
          ...search,
          lat,
          lng,
          bounds: boundsToSearchParam(visibleBounds(map)),
          radius: undefined,
        }),
      );
      map.flyTo([lat, lng], defaultFlyToZoom);
    } catch (error) {
      const text = error instanceof Error && error.message;
      toast.error(text || t(`${texts}.userLocationError`));
    }
    setIsLocating(false);
  };

  return (
    <MapOverlay className="top-4 right-4">
      <Tooltip label={t(`${texts}.userLocationTooltip`)} placement="left">
        <IconButton
          icon="GeolocOutline"
          label={t(`${texts}.userLocationTooltip`)}
          loading={isLocating}
          onClick={() => void locate()}
          className="bg-white shadow-md"
        />
      </Tooltip>
    </MapOverlay>
  );
};
