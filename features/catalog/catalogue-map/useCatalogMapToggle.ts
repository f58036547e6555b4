import { useSearch } from "@tanstack/react-router";
import { useTracking } from "../../../core/analytics/useTracking";
import { nowhere } from "../catalogue-filters/filterChanges";
import { useChangeSearch } from "../catalogue-filters/useCatalogFilterActions";

/** Switches between the list and the map. Leaving the map leaves its area too. */
export const useCatalogMapToggle = () => {
  const search = useSearch({ from: "/_authenticated-layout/catalog/" });
  const changeSearch = useChangeSearch();
  const { track } = useTracking();
  const isMapVisible = search.show_map ?? false;

  const toggleMapView = () => {
    if (isMapVisible) track("u_catalog_map_click-back-to-list");
    else
      track("u_catalog_map_click-access-button", {
        search_keyword: search.q ?? "",
        category_filter_name: (search.cat ?? []).join(","),
        filter_type: (search.type ?? []).join(","),
      });
    // From far down the list, one would see what stands below the map.
    changeSearch(() => ({ show_map: !isMapVisible, ...(isMapVisible && nowhere) }), {
      resetScroll: true,
    });
  };
  return { isMapVisible, toggleMapView };
};
