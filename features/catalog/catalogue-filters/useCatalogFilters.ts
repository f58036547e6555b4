import { presentNodes } from "../../../core/graphql/presentItems";
import {
  useCatalogFiltersQuery,
  type CatalogFiltersQuery,
  type DropdownMenuCategoriesFragment,
  type DropdownMenuSubventionsFragment,
} from "./CatalogueFilters.generated";

export interface FilterCategory extends DropdownMenuCategoriesFragment {
  children: DropdownMenuCategoriesFragment[];
}

export interface CatalogFilters {
  categories: FilterCategory[];
  subventions: DropdownMenuSubventionsFragment[];
  /** Names of all categories, sub-categories and allowances that the viewer knows. */
  names: Map<string, string>;
  catalogId: string;
}

/** The stored list of sub-categories repeats itself after each refresh. */
const once = <Item extends { id: string }>(items: Item[]): Item[] => [
  ...new Map(items.map((item) => [item.id, item])).values(),
];

const toFilters = ({ viewer, catalog }: CatalogFiltersQuery): CatalogFilters => {
  const categories = once(presentNodes(catalog?.categoryPagination)).map((category) => ({
    ...category,
    children: once(presentNodes(category.childrenPagination)),
  }));
  const subventions = viewer?.activeSubventionsWithAvailableAmount ?? [];
  const named = [...categories, ...categories.flatMap(({ children }) => children), ...subventions];
  return {
    categories,
    subventions,
    names: new Map(named.map(({ id, name }) => [id, name])),
    catalogId: catalog?.id ?? "",
  };
};

/** What the catalogue can be filtered by; nothing until it is loaded. */
export const useCatalogFilters = () => {
  const { data, error, refetch } = useCatalogFiltersQuery();
  // Without filters there is no page: the route tells of the failure.
  if (error && !data) throw error;
  return { filters: data && toFilters(data), refetch };
};
