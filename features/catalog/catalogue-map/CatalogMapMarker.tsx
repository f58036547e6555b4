import type { Marker as LeafletMarker, PopupEvent } from "leaflet";
import { useState } from "react";
import { Marker, Popup } from "react-leaflet";
import { useTracking } from "../../../core/analytics/useTracking";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { CatalogMapCampaignCard } from "./CatalogMapCampaignCard";
import { mapPinIcon, selectedMapPinIcon } from "./mapIcons";
import type { MapCampaign } from "./mapPoints";

const takeFocus = (element: HTMLElement | null) => element?.focus({ preventScroll: true });

interface CatalogMapMarkerProps {
  campaign: MapCampaign;
  lat: number;
  lng: number;
}

/** A point of sale. Its campaign shows beside it, or in a drawer on phones. */
export const CatalogMapMarker = ({ campaign, lat, lng }: CatalogMapMarkerProps) => {
  const { track } = useTracking();
  const hasPopup = useMediaWidth("tablet");
  const [isSelected, setIsSelected] = useState(false);

  const select = () => {
    setIsSelected(true);
    track("u_catalog_map_click-store", {
      campaign_name: campaign.name,
      campaign_id: campaign.objectID,
    });
  };
  const deselect = ({ popup, target }: PopupEvent) => {
    setIsSelected(false);
    // The keyboard goes on where it was.
    if (popup.getElement()?.contains(document.activeElement))
      (target as LeafletMarker).getElement()?.focus({ preventScroll: true });
  };

  return (
    <>
      <Marker
        position={[lat, lng]}
        icon={isSelected ? selectedMapPinIcon : mapPinIcon}
        alt={campaign.name}
        zIndexOffset={isSelected ? 1000 : 0}
        eventHandlers={hasPopup ? { popupopen: select, popupclose: deselect } : { click: select }}
      >
        {hasPopup && (
          <Popup
            minWidth={360}
            maxWidth={360}
            offset={[0, -26]}
            closeButton={false}
            autoPanPaddingTopLeft={[16, 72]}
          >
            {isSelected && (
              <div ref={takeFocus} tabIndex={-1} className="outline-none">
                <CatalogMapCampaignCard campaign={campaign} />
              </div>
            )}
          </Popup>
        )}
      </Marker>
      {!hasPopup && (
        <BottomDrawer
          opened={isSelected}
          onOpenChange={setIsSelected}
          title={campaign.name}
          description={campaign.name}
          hideHeader
        >
          <CatalogMapCampaignCard campaign={campaign} />
        </BottomDrawer>
      )}
    </>
  );
};
