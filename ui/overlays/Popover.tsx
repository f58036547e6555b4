import { Popover as Base } from "@base-ui/react/popover";
import type { ComponentProps } from "react";
import { cn } from "../cn";
import "./floatingPanel.css";

export const Popover = Base.Root;
/** Draws the caller's own button: `render={<Button />}`. */
export const PopoverTrigger = Base.Trigger;
/** Names the popover for screen readers. */
export const PopoverTitle = Base.Title;

type PopoverContentProps = Omit<ComponentProps<typeof Base.Popup>, "className"> &
  Pick<
    ComponentProps<typeof Base.Positioner>,
    "align" | "alignOffset" | "anchor" | "side" | "sideOffset"
  > &
  Pick<ComponentProps<typeof Base.Portal>, "keepMounted"> & {
    /** A tip that points at the trigger. */
    arrow?: boolean;
    className?: string;
  };

export const PopoverContent = ({
  align = "center",
  alignOffset = 0,
  anchor,
  side = "bottom",
  sideOffset = 8,
  arrow = false,
  keepMounted,
  className,
  children,
  ...props
}: PopoverContentProps) => (
  <Base.Portal keepMounted={keepMounted}>
    <Base.Positioner
      align={align}
      alignOffset={alignOffset}
      anchor={anchor}
      side={side}
      sideOffset={sideOffset}
      collisionPadding={8}
      className="z-50"
    >
      <Base.Popup
        className={cn("floating-panel p-4", arrow && "overflow-visible", className)}
        {...props}
      >
        {arrow && <Base.Arrow className="floating-arrow" />}
        {children}
      </Base.Popup>
    </Base.Positioner>
  </Base.Portal>
);
