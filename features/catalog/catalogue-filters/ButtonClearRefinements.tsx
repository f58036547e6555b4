/*
 * Links to the catalogue with a search rebuilt from the current one: only two keys are copied, so
 * a filter key added later is dropped without a change here. The number of active filters decides
 * whether the link shows, and goes into its label.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { useActiveFilterCount } from "./useActiveFilterCount";

/** Takes all filters away, and leaves the text and the map. */
export const ButtonClearRefinements = ({ variant }: { variant: "icon" | "text" }) => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  const count = useActiveFilterCount();
  if (!count) return null;
  const label = t("components.ButtonClearRefinements.label", { count });
  // An empty q is left out, but show_map stays even when false. The icon variant has no visible
  // text, so the label becomes its aria-label and title.
  return (
    <ButtonLink
      to="/catalog"
      search={({ q, show_map }: CatalogSearch) => ({
        ...(q && { q }),
        ...(show_map !== undefined && { show_map }),
      })}
      onClick={() => track("u_catalog_filter-reset-button_click")}
      variant="ghost"
      color="neutral"
      {...(variant === "icon"
        ? { iconOnly: "CrossOutline", "aria-label": label, title: label }
        : { children: label, size: "small", className: "-ml-4" })}
    />
  );
};
