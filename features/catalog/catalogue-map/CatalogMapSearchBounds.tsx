import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useMap, useMapEvent } from "react-leaflet";
import { useTracking } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { visibleBounds, visibleView } from "./leafletBounds";
import { isSimilarBounds, parseBoundsSearchParam } from "./mapBounds";
import { MapOverlay } from "./MapOverlay";
import { visibleAreaParams } from "./mapView";
import { useMapSearch } from "./useMapSearch";

/** Offers to search where the person has moved to. */
export const CatalogMapSearchBounds = () => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  const { search, replaceSearch } = useMapSearch();
  const map = useMap();
  const [view, setView] = useState(() => visibleBounds(map));
  useMapEvent("moveend", () => setView(visibleBounds(map)));
  // A first view is about to be searched.
  const isShown =
    Boolean(search.bounds) && !isSimilarBounds(view, parseBoundsSearchParam(search.bounds));

  const loadArea = () => {
    track("u_catalog_map_click-search-zone");
    replaceSearch(visibleAreaParams(search, visibleView(map)));
  };

  return (
    <MapOverlay className="bottom-8 left-1/2 -translate-x-1/2 md:top-4 md:bottom-auto">
      <div
        inert={!isShown}
        className={cn("transition-opacity duration-300", !isShown && "opacity-0")}
      >
        <Button color="black" size="small" iconLeft="RefreshOutline" onClick={loadArea}>
          {t("components.CatalogMapSearchBounds.loadInArea")}
        </Button>
      </div>
    </MapOverlay>
  );
};
