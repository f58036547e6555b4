import type { ComponentProps } from "react";
import { cn } from "../cn";

/** A row of RouteTab, which scrolls sideways when they don't fit. */
export const RouteTabs = ({ className, ...props }: ComponentProps<"nav">) => (
  <nav
    className={cn(
      className,
      "flex flex-row overflow-x-auto overflow-y-hidden border-b-2 border-neutral-lighter",
    )}
    {...props}
  />
);
