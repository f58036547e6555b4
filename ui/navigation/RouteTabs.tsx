import type { ComponentProps } from "react";
import { cn } from "../cn";
import "./routeTab.css";

/**
 * A row of RouteTab, which scrolls sideways when they don't fit. With --list-edge it runs on to the
 * edge of a phone's window.
 */
export const RouteTabs = ({ className, ...props }: ComponentProps<"nav">) => (
  <nav
    className={cn(
      className,
      "route-tabs flex flex-row overflow-x-auto overflow-y-hidden border-b-2 border-neutral-lighter",
      "max-md:mx-[calc(-1*var(--list-edge,0px))] max-md:px-[var(--list-edge,0px)]",
    )}
    {...props}
  />
);
