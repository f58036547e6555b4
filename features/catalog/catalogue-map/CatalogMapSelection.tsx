import { useEffect, useEffectEvent } from "react";
import { Popup, useMap } from "react-leaflet";
import { useTracking } from "../../../core/analytics/useTracking";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { CatalogMapCampaignCard } from "./CatalogMapCampaignCard";
import type { CampaignPoint } from "./mapPoints";

/** The keyboard goes into the popup, and afterwards on from where it was. */
const borrowFocus = (element: HTMLElement | null) => {
  if (!element) return undefined;
  const before = document.activeElement;
  element.focus({ preventScroll: true });
  return () => {
    const isFree =
      element.contains(document.activeElement) || document.activeElement === document.body;
    if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};

interface CatalogMapSelectionProps {
  point: CampaignPoint;
  onClose: () => void;
}

/** The campaign of the pin that was pressed: beside it, or in a drawer on phones. */
export const CatalogMapSelection = ({ point, onClose }: CatalogMapSelectionProps) => {
  const { track } = useTracking();
  const map = useMap();
  const hasPopup = useMediaWidth("tablet");
  const { item } = point.properties;
  const [lng = 0, lat = 0] = point.geometry.coordinates;

  const report = useEffectEvent(() =>
    track("u_catalog_map_click-store", { campaign_name: item.name, campaign_id: item.objectID }),
  );
  useEffect(() => report(), []);

  // The map itself hears Escape only while the focus is on it alone.
  useEffect(() => {
    const closeOnEscape = ({ key }: KeyboardEvent) => {
      if (key === "Escape" && map.getContainer().contains(document.activeElement)) map.closePopup();
    };
    // An open tip takes the key before it gets here.
    window.addEventListener("keydown", closeOnEscape);
    return () => window.removeEventListener("keydown", closeOnEscape);
  }, [map]);

  if (!hasPopup)
    return (
      <BottomDrawer
        opened
        onOpenChange={onClose}
        title={item.name}
        description={item.name}
        hideHeader
      >
        <CatalogMapCampaignCard campaign={item} />
      </BottomDrawer>
    );
  return (
    <Popup
      position={[lat, lng]}
      minWidth={360}
      maxWidth={360}
      offset={[0, -26]}
      closeButton={false}
      autoPanPaddingTopLeft={[16, 72]}
      eventHandlers={{ remove: onClose }}
    >
      <div ref={borrowFocus} tabIndex={-1} className="outline-none">
        <CatalogMapCampaignCard campaign={item} />
      </div>
    </Popup>
  );
};
