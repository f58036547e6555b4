import { useSearch } from "@tanstack/react-router";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { toggled, withoutChosenPlace, type Wish } from "./filterChanges";
import type { CatalogFilters } from "./useCatalogFilters";

export type CatalogSearchType = NonNullable<CatalogSearch["type"]>[number];
export type ToggleCategory = (id: string, wish?: Wish, parentId?: string) => void;

export interface FilterChip {
  label: string;
  /** A kind of filter and an id, joined by a colon. */
  value: string;
}

/** Rewrites the address, which alone holds the filters. Places can be gone back from. */
export const useChangeSearch = () => {
  const navigate = useNavigate();
  return (
    change: (search: CatalogSearch) => CatalogSearch,
    { replace = false, resetScroll = false } = {},
  ) =>
    void navigate({
      to: "/catalog",
      search: (search: CatalogSearch) => ({ ...search, ...change(search) }),
      replace,
      resetScroll,
    });
};

export const useCatalogFilterActions = ({ names, catalogId }: CatalogFilters) => {
  const search = useSearch({ from: "/_authenticated-layout/catalog/" });
  const changeSearch = useChangeSearch();
  const { track } = useTracking();
  const replace = { replace: true };

  const reportChoice = (filter_type: string, category_filter_name: string) =>
    track("u_catalog_filter-campaigns_click", { filter_type, category_filter_name });

  const toggleCategory: ToggleCategory = (id, wish, parentId) => {
    const name = names.get(id) ?? "category unknown";
    if (wish === "add" && parentId) reportChoice("subcategory", name);
    else if (wish === "add" && !search.cat?.includes(id)) reportChoice("category", name);
    changeSearch(({ cat }) => ({ cat: toggled(cat, id, wish) }), replace);
  };

  const toggleOfferType = (type: CatalogSearchType) => {
    if (!search.type?.includes(type)) reportChoice("offer_type", type);
    changeSearch((now) => ({ type: toggled(now.type, type) }), replace);
  };

  const toggleInternalOffers = (isOn: boolean) =>
    changeSearch(() => ({ internaloffer: isOn ? catalogId : undefined }), replace);

  const selectSubvention = (id: string) => {
    if (!search.sub?.includes(id)) reportChoice("benefit", names.get(id) ?? "benefit unknown");
    changeSearch(() => ({ sub: [id] }), replace);
  };

  const removeFilterChip = ({ value }: FilterChip) => {
    const [kind, id = ""] = value.split(":");
    if (kind === "cat") toggleCategory(id, "remove");
    else if (kind === "type") toggleOfferType(id as CatalogSearchType);
    else if (kind === "internaloffer") toggleInternalOffers(false);
    else if (kind === "sub") changeSearch(({ sub }) => ({ sub: toggled(sub, id, "remove") }));
    else changeSearch(withoutChosenPlace);
  };

  return {
    toggleCategory,
    toggleOfferType,
    toggleInternalOffers,
    selectSubvention,
    removeFilterChip,
  };
};
