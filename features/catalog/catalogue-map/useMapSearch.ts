import { useSearch } from "@tanstack/react-router";
import { useNavigate } from "../../../core/navigation/useNavigate";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";

/**
 * The catalogue's search, and the way to change it from the map. The map's own changes take the
 * place of the history entry, so that Back leaves the map.
 */
export const useMapSearch = () => {
  const search = useSearch({ from: "/_authenticated-layout/catalog/" });
  const navigate = useNavigate();
  const replaceSearch = (change: CatalogSearch) =>
    void navigate({
      to: "/catalog",
      search: (current: CatalogSearch) => ({ ...current, ...change }),
      replace: true,
      resetScroll: false,
    });
  return { search, replaceSearch };
};
