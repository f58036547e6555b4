/*
 * Puts one lazily loaded category list into two shells, a dropdown and a drawer section. Each
 * shell adds the label and the number of active ids, and passes its props on to the list. Only the
 * dropdown works out which categories start open.
 */
import { Suspense, type ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { FilterDropdown } from "./FilterDropdown";
import { FilterSection } from "./FilterSection";
import type { ToggleCategory } from "./useCatalogFilterActions";
import type { FilterCategory } from "./useCatalogFilters";

export interface CategoriesFilterProps {
  categories: FilterCategory[];
  activeIds: readonly string[];
  toggleCategory: ToggleCategory;
}

const LazyCategoryList = patientLazy(() => import("./CategoryList"));

/**
 * The boundary keeps the wait inside the shell, and its fixed height holds the place of the list
 * until it has loaded.
 */
const CategoryList = (props: ComponentProps<typeof LazyCategoryList>) => (
  <Suspense fallback={<div className="h-94" />}>
    <LazyCategoryList {...props} />
  </Suspense>
);

/** Each time it opens, it shows the sub-categories that are chosen. */
export const DropdownCategoriesFilter = (props: CategoriesFilterProps) => {
  const { t } = useTranslation("catalog");
  // A category opens when at least one of its children is active; one that is active by its own id
  // alone stays closed.
  const openIds = props.categories
    .filter(({ children }) => children.some(({ id }) => props.activeIds.includes(id)))
    .map(({ id }) => id);
  return (
    <FilterDropdown
      label={t("components.CatalogSearchFilters.categories")}
      count={props.activeIds.length}
      // Ends in the middle of a row, so that one sees that more follow; no name takes two lines.
      className="w-84 max-h-[min(25.5rem,var(--available-height))]"
    >
      <CategoryList openIds={openIds} {...props} />
    </FilterDropdown>
  );
};

/**
 * Gives no openIds, so here the categories start closed.
 */
export const DrawerCategoriesFilter = (props: CategoriesFilterProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterSection
      label={t("components.CatalogSearchFilters.categories")}
      count={props.activeIds.length}
    >
      <CategoryList {...props} />
    </FilterSection>
  );
};
