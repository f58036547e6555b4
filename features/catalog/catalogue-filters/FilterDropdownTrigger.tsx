/*
 * Draws the button of a filter menu. It is handed the menu's props as well, and takes them out
 * before the spread: the menu's className would otherwise replace the button's own.
 */
import type { ComponentProps } from "react";
import { Button } from "../../../ui/controls/Button";
import type { FilterMenuProps } from "./FilterDropdown";

/**
 * Where both types have a name, such as className, the menu's wins.
 */
type FilterDropdownTriggerProps = Omit<ComponentProps<typeof Button>, keyof FilterMenuProps> &
  FilterMenuProps;

/** Says what it filters by. What the menu holds isn't its concern. */
export const FilterDropdownTrigger = ({
  label,
  align: _align,
  arrow: _arrow,
  className: _className,
  children: _children,
  ...props
}: FilterDropdownTriggerProps) => (
  <Button
    variant="stroke"
    color="neutral"
    iconRight="ChevronDownOutline"
    className="[&_svg]:transition-transform aria-expanded:[&_svg]:rotate-180"
    {...props}
  >
    {label}
  </Button>
);
