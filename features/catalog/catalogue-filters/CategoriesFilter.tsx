import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Accordion } from "../../../ui/controls/Accordion";
import { CategoryFilterGroup } from "./CategoryFilterGroup";
import { FilterDropdown } from "./FilterDropdown";
import { FilterSection } from "./FilterSection";
import type { ToggleCategory } from "./useCatalogFilterActions";
import type { FilterCategory } from "./useCatalogFilters";

interface CategoriesFilterProps {
  categories: FilterCategory[];
  activeIds: readonly string[];
  toggleCategory: ToggleCategory;
}

const CategoryList = ({
  openIds = [],
  categories,
  ...props
}: CategoriesFilterProps & { openIds?: string[] }) => {
  const [open, setOpen] = useState(openIds);
  return (
    <Accordion type="multiple" value={open} onValueChange={setOpen}>
      {categories.map((category) => (
        <CategoryFilterGroup key={category.id} category={category} {...props} />
      ))}
    </Accordion>
  );
};

/** Each time it opens, it shows the sub-categories that are chosen. */
export const DropdownCategoriesFilter = (props: CategoriesFilterProps) => {
  const { t } = useTranslation("catalog");
  const openIds = props.categories
    .filter(({ children }) => children.some(({ id }) => props.activeIds.includes(id)))
    .map(({ id }) => id);
  return (
    <FilterDropdown
      label={t("components.CatalogSearchFilters.categories")}
      count={props.activeIds.length}
      className="max-h-[min(28rem,var(--available-height))]"
    >
      <CategoryList openIds={openIds} {...props} />
    </FilterDropdown>
  );
};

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
