import { cn } from "../../ui/cn";
import { Icon } from "../../ui/icons/Icon";
import { appMenuIconNames } from "./appMenuIconNames";
import type { MenuElement } from "./menuElement";
import { menuLinkClass } from "./menuLinkClass";
import { PathLink } from "./PathLink";
import { useIsCurrent } from "./useIsCurrent";

interface AppMenuEntryProps {
  entry: MenuElement;
  /** How many folders it is in. */
  depth?: number;
  isBackgroundDark: boolean;
  blank?: boolean | undefined;
}

export const AppMenuEntry = ({ entry, depth = 0, isBackgroundDark, blank }: AppMenuEntryProps) => {
  const isCurrent = useIsCurrent(entry);
  // A company may have chosen an icon that this version doesn't know yet.
  const icon = entry.icon ? appMenuIconNames[entry.icon] : undefined;
  return (
    <PathLink
      href={entry.href}
      onClick={entry.onClick}
      blank={blank}
      aria-current={isCurrent ? "page" : undefined}
      className={menuLinkClass(
        { isCurrent, isBackgroundDark },
        cn(depth ? "min-h-9 py-1.5" : "min-h-10 py-2"),
      )}
      style={depth ? { paddingInlineStart: `${depth * 2.25 + 0.75}rem` } : undefined}
    >
      {depth === 0 && icon && (
        <Icon name={icon} variant={isCurrent ? "fill" : "default"} className="shrink-0" />
      )}
      <span className="min-w-0 wrap-anywhere">{entry.label}</span>
    </PathLink>
  );
};
