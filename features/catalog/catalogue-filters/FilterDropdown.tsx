import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { FilterCountBadge } from "./FilterCountBadge";

interface FilterDropdownProps {
  label: string;
  count: number;
  align?: "start" | "center";
  arrow?: boolean;
  className?: string;
  children: ReactNode;
}

/** One kind of filter on a wide screen. */
export const FilterDropdown = ({
  label,
  count,
  align = "start",
  arrow = false,
  className,
  children,
}: FilterDropdownProps) => (
  <Popover>
    <FilterCountBadge count={count} dot>
      <PopoverTrigger
        render={
          <Button
            variant="stroke"
            color="neutral"
            iconRight="ChevronDownOutline"
            className="[&_svg]:transition-transform aria-expanded:[&_svg]:rotate-180"
          />
        }
      >
        {label}
      </PopoverTrigger>
    </FilterCountBadge>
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
