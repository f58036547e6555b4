import { cn } from "../../../ui/cn";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import type { FilterMenuProps } from "./FilterDropdown";
import { FilterDropdownTrigger } from "./FilterDropdownTrigger";

/** The button that was pressed is gone, and the keyboard's place with it. */
const takeFocus = (trigger: HTMLElement | null) => trigger?.focus({ preventScroll: true });

/** Open from the start: it takes the place of the trigger that was pressed. */
const FilterDropdownMenu = (props: FilterMenuProps) => {
  const { label, align = "start", arrow = false, className, children } = props;
  return (
    <Popover defaultOpen>
      <PopoverTrigger ref={takeFocus} render={<FilterDropdownTrigger {...props} />} />
      <PopoverContent
        align={align}
        arrow={arrow}
        sideOffset={arrow ? 12 : 4}
        initialFocus={false}
        aria-label={label}
        className={cn("w-80", className)}
      >
        {children}
      </PopoverContent>
    </Popover>
  );
};

export default FilterDropdownMenu;
