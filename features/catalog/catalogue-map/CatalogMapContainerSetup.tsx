import { useTranslation } from "react-i18next";
import { useMap } from "react-leaflet";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { useLocate } from "../user-position/useLocate";
import { flyTo } from "./flyTo";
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
  const { replaceSearch } = useMapSearch();
  const { isLocating, locate } = useLocate();
  const texts = "components.CatalogMapContainerSetup";

  const flyToDevice = () => {
    track("u_catalog_map_click_geolocate");
    return locate({
      onFound: ({ latitude: lat, longitude: lng }) => {
        // The list may have taken the map's place since.
        if (!map.getContainer().isConnected) return;
        map.once("moveend", () =>
          replaceSearch({
            lat,
            lng,
            bounds: boundsToSearchParam(visibleBounds(map)),
            radius: undefined,
          }),
        );
        flyTo(map, [lat, lng], defaultFlyToZoom);
      },
      onFailed: (error) => {
        const text = error instanceof Error && error.message;
        toast.error(text || t(`${texts}.userLocationError`));
      },
    });
  };

  return (
    <MapOverlay className="top-4 right-4">
      <Tooltip label={t(`${texts}.userLocationTooltip`)} placement="left">
        <IconButton
          icon="GeolocOutline"
          label={t(`${texts}.userLocationTooltip`)}
          loading={isLocating}
          onClick={() => void flyToDevice()}
          className="bg-white shadow-md"
        />
      </Tooltip>
    </MapOverlay>
  );
};
