import type { RefObject } from "react";
import { cn } from "../../../ui/cn";
import { CatalogMapFloatingButton } from "../catalogue-map/CatalogMapFloatingButton";
import { useCatalogMapToggle } from "../catalogue-map/useCatalogMapToggle";
import { useFloatingMapButtonVisibility } from "../catalogue-map/useFloatingMapButtonVisibility";

interface CatalogMapFloatingButtonContainerProps {
  targetRef: RefObject<Element | null>;
  listRef: RefObject<Element | null>;
  pending: boolean;
}

/**
 * The switch to the map, over the bottom of the page while the list scrolls; and on the map the one
 * back, where no other stands above it.
 */
export const CatalogMapFloatingButtonContainer = (
  place: CatalogMapFloatingButtonContainerProps,
) => {
  const { isMapVisible, toggleMapView } = useCatalogMapToggle();
  const isVisible = useFloatingMapButtonVisibility({ ...place, isMapVisible });
  return (
    <div
      inert={!isVisible}
      className={cn(
        "pointer-events-none flex justify-center transition-opacity duration-300",
        isMapVisible
          ? "absolute top-18 right-4 z-1 md:hidden"
          : "fixed inset-x-0 bottom-[calc(4.5rem+env(safe-area-inset-bottom))] z-20 md:bottom-6 md:left-64",
        !isVisible && "opacity-0",
      )}
    >
      <CatalogMapFloatingButton
        isMapVisible={isMapVisible}
        onClick={toggleMapView}
        className={cn(isVisible && "pointer-events-auto")}
      />
    </div>
  );
};
