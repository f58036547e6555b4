/*
 * Sets a count on a menu button whose menu is imported lazily. The count stays with the badge, and
 * all other props go on to the menu.
 */
import type { ReactNode } from "react";
import { lazyMenu } from "../../../ui/overlays/lazyMenu";
import { FilterCountBadge } from "./FilterCountBadge";
import { FilterDropdownTrigger } from "./FilterDropdownTrigger";

/**
 * The trigger takes these props too, so one added here has to be taken out there as well.
 */
export interface FilterMenuProps {
  label: string;
  align?: "start" | "center";
  arrow?: boolean;
  className?: string;
  children: ReactNode;
}

const FilterMenu = lazyMenu<FilterMenuProps>(
  FilterDropdownTrigger,
  () => import("./FilterDropdownMenu"),
);

/** One kind of filter on a wide screen. */
export const FilterDropdown = ({ count, ...props }: FilterMenuProps & { count: number }) => (
  <FilterCountBadge count={count} dot>
    <FilterMenu {...props} />
  </FilterCountBadge>
);
