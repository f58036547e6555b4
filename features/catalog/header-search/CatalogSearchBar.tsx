/*
 * Chooses between the two forms of the catalogue search by the width of the window, and gives both
 * the same placeholder. The variant matters to the wide form, showSearchButton to the narrow one.
 */
import { useTranslation } from "react-i18next";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { CatalogSearchBarDesktop } from "./CatalogSearchBarDesktop";
import { CatalogSearchBarMobile } from "./CatalogSearchBarMobile";

interface CatalogSearchBarProps {
  /** The text that the current page searches. */
  q?: string;
  /** On phones a button stands for the field. */
  showSearchButton?: boolean;
  /** Transparent on a picture. */
  variant?: "default" | "transparent";
  className?: string;
}

export const CatalogSearchBar = ({
  q = "",
  showSearchButton = false,
  variant = "default",
  className,
}: CatalogSearchBarProps) => {
  const { t } = useTranslation("core");
  // Crossing this width swaps one component for the other, so an open panel or drawer and the
  // highlighted row are lost with the state of the old one.
  const isWide = useMediaWidth("laptop");
  const placeholder = t("components.CatalogSearchBar.placeholder");
  return isWide ? (
    <CatalogSearchBarDesktop
      placeholder={placeholder}
      q={q}
      isTransparent={variant === "transparent"}
      className={className}
    />
  ) : (
    <CatalogSearchBarMobile
      placeholder={placeholder}
      showSearchButton={showSearchButton}
      className={className}
    />
  );
};
