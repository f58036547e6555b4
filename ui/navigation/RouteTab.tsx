import { createLink } from "@tanstack/react-router";
import type { ComponentProps } from "react";
import { cn } from "../cn";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import "./routeTab.css";

interface TabAnchorProps extends ComponentProps<"a"> {
  icon?: KitIconName;
  disabled?: boolean;
}

const TabAnchor = ({ icon, disabled, className, children, ...props }: TabAnchorProps) => (
  <a
    className={cn(className, "route-tab text-subtitle font-semibold", disabled && "is-disabled")}
    {...props}
  >
    {icon && <KitIcon name={icon} className="shrink-0" />}
    {children}
  </a>
);

/** A link to a route, underlined while the router finds it active. */
export const RouteTab = createLink(TabAnchor);
