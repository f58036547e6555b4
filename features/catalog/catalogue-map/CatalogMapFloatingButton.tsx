import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";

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
  const isWide = useMediaWidth("tablet");
  const icon = isMapVisible ? "ListOutline" : "MapOutline";
  const label = t(
    `components.CatalogMapFloatingButton.${isMapVisible ? "view_catalog" : "view_map"}`,
  );
  return (
    <Button
      color="black"
      onClick={onClick}
      className={cn("rounded-full bg-neutral-darkest/80 shadow-lg backdrop-blur-md", className)}
      // A phone's map has no room for words.
      {...(isMapVisible && !isWide
        ? { iconOnly: icon, "aria-label": label }
        : { iconLeft: icon, children: label })}
    />
  );
};
