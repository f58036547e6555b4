import { Suspense } from "react";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { ButtonClearRefinements } from "../catalogue-filters/ButtonClearRefinements";
import {
  DrawerCategoriesFilter,
  DropdownCategoriesFilter,
} from "../catalogue-filters/CategoriesFilter";
import { CatalogFiltersDrawer } from "../catalogue-filters/CatalogFiltersDrawer";
import { FilterChips } from "../catalogue-filters/FilterChips";
import { DrawerGeoFilter, PopoverGeoFilter } from "../catalogue-filters/GeoFilter";
import {
  DrawerOfferTypesFilter,
  DropdownOfferTypesFilter,
} from "../catalogue-filters/OfferTypesFilter";
import { FilterSections } from "../catalogue-filters/FilterSection";
import { searchLocation } from "../catalogue-filters/searchLocation";
import {
  DrawerSubventionsFilter,
  DropdownSubventionsFilter,
} from "../catalogue-filters/SubventionsFilter";
import { useCatalogFilterActions } from "../catalogue-filters/useCatalogFilterActions";
import type { CatalogFilters } from "../catalogue-filters/useCatalogFilters";
import { AnimatedCollapse } from "./AnimatedCollapse";
import { CatalogMapSwitch } from "./CatalogMapSwitch";
import type { CatalogSearch } from "./catalogSearchSchema";
import { SteadyRoom } from "./SteadyRoom";
import { useFilterChips } from "./useFilterChips";

interface CatalogFilterControlsProps {
  search: CatalogSearch;
  filters: CatalogFilters;
}

/** What each kind of filter needs, wherever it stands. */
const useFilterProps = ({ search, filters }: CatalogFilterControlsProps) => {
  const actions = useCatalogFilterActions(filters);
  const { features } = useSelectedCompany();
  return {
    chips: { chips: useFilterChips(search, filters), removeFilterChip: actions.removeFilterChip },
    categories: {
      categories: filters.categories,
      activeIds: search.cat ?? [],
      toggleCategory: actions.toggleCategory,
    },
    subventions: features?.subventions
      ? {
          subventions: filters.subventions,
          activeIds: search.sub ?? [],
          selectSubvention: actions.selectSubvention,
        }
      : undefined,
    offerTypes: {
      activeTypes: search.type ?? [],
      toggleOfferType: actions.toggleOfferType,
      areInternalOnly: Boolean(search.internaloffer),
      toggleInternalOffers: actions.toggleInternalOffers,
    },
    geo: { location: searchLocation(search), disableLocalisation: search.show_map ?? false },
  };
};

/** On wide screens: a row of menus, with the active filters under it. */
export const CatalogFilterRow = (props: CatalogFilterControlsProps) => {
  const { chips, categories, subventions, offerTypes, geo } = useFilterProps(props);
  return (
    <div>
      <div className="flex items-center gap-3">
        <DropdownCategoriesFilter {...categories} />
        {subventions && <DropdownSubventionsFilter {...subventions} />}
        <DropdownOfferTypesFilter {...offerTypes} />
        <PopoverGeoFilter {...geo} />
        <ButtonClearRefinements variant="icon" />
        <CatalogMapSwitch className="max-xl:hidden" />
      </div>
      <AnimatedCollapse isVisible={chips.chips.length > 0}>
        <div className="pt-4">
          <FilterChips {...chips} />
        </div>
      </AnimatedCollapse>
    </div>
  );
};

/** On smaller screens: a button that opens all of them. */
export const CatalogFilterDrawerButton = (props: CatalogFilterControlsProps) => {
  const { chips, categories, subventions, offerTypes, geo } = useFilterProps(props);
  return (
    <CatalogFiltersDrawer>
      <SteadyRoom>
        <div className="mb-4 flex flex-col items-start gap-2 empty:hidden">
          <FilterChips {...chips} />
          <ButtonClearRefinements variant="text" />
        </div>
      </SteadyRoom>
      <Suspense fallback={<Skeleton className="h-64 w-full rounded-xl" />}>
        <FilterSections>
          <DrawerCategoriesFilter {...categories} />
          {subventions && <DrawerSubventionsFilter {...subventions} />}
          <DrawerOfferTypesFilter {...offerTypes} />
          <DrawerGeoFilter {...geo} />
        </FilterSections>
      </Suspense>
    </CatalogFiltersDrawer>
  );
};
