import { createLink } from "@tanstack/react-router";
import { useEffect, useRef, type ComponentProps } from "react";
import { cn } from "../cn";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import { mergeRefs } from "../mergeRefs";
import "./routeTab.css";
import { scrollBehavior } from "../theme/motion";

interface TabAnchorProps extends ComponentProps<"a"> {
  icon?: KitIconName;
  disabled?: boolean;
  "data-status"?: "active";
}

const TabAnchor = ({ icon, disabled, className, children, ref, ...props }: TabAnchorProps) => {
  const anchor = useRef<HTMLAnchorElement>(null);
  const isActive = props["data-status"] === "active";

  // On a phone the current tab may lie beyond the edge of the bar, or grow beyond it with its count.
  useEffect(() => {
    const tab = anchor.current;
    const bar = tab?.parentElement;
    if (!isActive || !tab || !bar) return;
    const size = new ResizeObserver(() => {
      const middle = tab.offsetLeft - bar.offsetLeft - (bar.clientWidth - tab.offsetWidth) / 2;
      bar.scrollTo({ left: middle, behavior: scrollBehavior() });
    });
    size.observe(tab);
    return () => size.disconnect();
  }, [isActive]);

  return (
    <a
      ref={mergeRefs(anchor, ref)}
      className={cn(className, "route-tab text-subtitle font-semibold", disabled && "is-disabled")}
      {...props}
    >
      {icon && <KitIcon name={icon} className="shrink-0" />}
      {children}
    </a>
  );
};

/** A link to a route, underlined while the router finds it active. */
export const RouteTab = createLink(TabAnchor);
