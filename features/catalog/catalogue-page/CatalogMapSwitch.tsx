import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { useCatalogMapToggle } from "../catalogue-map/useCatalogMapToggle";

/** Stands above the results wherever there is room: a button over them covers some. */
export const CatalogMapSwitch = ({ className }: { className: string }) => {
  const { t } = useTranslation("catalog");
  const { isMapVisible, toggleMapView } = useCatalogMapToggle();
  return (
    <Button
      variant="stroke"
      color="neutral"
      iconLeft={isMapVisible ? "ListOutline" : "MapOutline"}
      onClick={toggleMapView}
      className={cn("ml-auto shrink-0", className)}
    >
      {t(`components.Catalog.${isMapVisible ? "showList" : "showMap"}`)}
    </Button>
  );
};
