import { useSearch } from "@tanstack/react-router";
import { countActiveFilters } from "./activeFilters";

export const useActiveFilterCount = (): number =>
  useSearch({ from: "/_authenticated-layout/catalog/", select: countActiveFilters });
