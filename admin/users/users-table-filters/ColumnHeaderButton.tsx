import type { ComponentProps } from "react";
import { Box } from "../../../ui/controls/Box";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface ColumnHeaderButtonProps extends ComponentProps<"button"> {
  title: string;
  /** The column restricts the list. */
  marked: boolean;
}

/** A column's caption that opens what can be done with the column. */
export const ColumnHeaderButton = ({ title, marked, ...props }: ColumnHeaderButtonProps) => (
  <button
    type="button"
    className="-mx-1 inline-flex min-h-8 items-center gap-1.5 rounded-sm px-1 hover:text-neutral-darkest"
    {...props}
  >
    {title}
    <span className="relative inline-flex">
      <Box type="circle" bgColor="neutral-lighter" width={6} height={6}>
        <KitIcon name="FilterOutline" size={12} />
      </Box>
      {marked && <span className="absolute -top-0.5 -right-0.5 size-2 rounded-full bg-primary" />}
    </span>
  </button>
);
