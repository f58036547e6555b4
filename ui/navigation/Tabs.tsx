/*
 * Draws a row of buttons from the caller's options and remembers no selection itself. A press
 * calls the option's onClick, and the tab changes only once the caller passes options with another
 * one selected. The look comes from the stylesheet that RouteTab uses too, so the active tab
 * carries the same data-status mark that the router gives a link.
 */
import { cn } from "../cn";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import { Tooltip } from "../controls/Tooltip";
import { scrollBehavior } from "../theme/motion";
import "./routeTab.css";

interface TabOption {
  label: string;
  icon?: KitIconName;
  onClick: () => void;
  /**
   * Each option has its own flag, and nothing here makes sure that just one is set. It drives
   * aria-pressed, data-status and the icon's colour together.
   */
  selected: boolean;
  disabled?: boolean;
  /** An explanation behind an icon after the label. */
  tooltip?: string;
}

interface TabsProps {
  options: readonly TabOption[];
  className?: string;
}

/** Views of one page that have no address of their own; those with one are RouteTabs. */
export const Tabs = ({ options, className }: TabsProps) => (
  <ul
    className={cn(
      "route-tabs flex overflow-x-auto overflow-y-hidden border-b-2 border-neutral-lighter [scrollbar-width:none]",
      className,
    )}
  >
    {options.map(({ label, icon, onClick, selected, disabled, tooltip }, index) => (
      <li key={`${label}-${index}`} className="max-w-full shrink-0">
        <button
          type="button"
          aria-pressed={selected}
          disabled={disabled}
          onClick={({ currentTarget }) => {
            // The caller hears of the press first, then the row scrolls. With "nearest" a tab that
            // is already in full view stays where it is.
            onClick();
            // It may begin beyond the edge.
            currentTarget.scrollIntoView({
              behavior: scrollBehavior(),
              block: "nearest",
              inline: "nearest",
            });
          }}
          data-status={selected ? "active" : undefined}
          className={cn(
            "route-tab h-full text-start text-subtitle font-semibold whitespace-normal",
            disabled && "is-disabled",
          )}
        >
          {icon && (
            <KitIcon
              name={icon}
              size={24}
              className={selected ? "text-neutral-darkest" : "text-neutral-medium"}
            />
          )}
          {label}
          {tooltip && (
            <Tooltip label={tooltip} placement="top">
              <KitIcon name="InfoCircleOutline" className="text-neutral-medium" />
            </Tooltip>
          )}
        </button>
      </li>
    ))}
  </ul>
);
