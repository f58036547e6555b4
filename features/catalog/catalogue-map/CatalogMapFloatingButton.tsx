import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";

interface CatalogMapFloatingButtonProps {
  isMapVisible: boolean;
  onClick: () => void;
  className?: string;
}

export const CatalogMapFloatingButton = ({
  isMapVisible,
  onClick,
  className,
}: CatalogMapFloatingButtonProps) => {
  const { t } = useTranslation("catalog");
  const texts = "components.CatalogMapFloatingButton";
  return (
    <Button
      color="black"
      iconLeft={isMapVisible ? "ListOutline" : "MapOutline"}
      onClick={onClick}
      className={cn("rounded-full bg-neutral-darkest/80 shadow-lg backdrop-blur-md", className)}
    >
      {t(`${texts}.${isMapVisible ? "view_catalog" : "view_map"}`)}
    </Button>
  );
};
