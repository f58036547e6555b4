import { KitIcon, type KitIconName } from "../../ui/icons/KitIcon";
import { menuLinkClass } from "./menuLinkClass";
import { PathLink } from "./PathLink";
import { useIsCurrent } from "./useIsCurrent";

interface AppMenuItemProps {
  isBackgroundDark: boolean;
  href: string;
  aliases?: readonly string[] | undefined;
  onClick?: () => void;
  blank?: boolean | undefined;
  label: string;
  icon: KitIconName;
}

/** A link of the administrators' menu. */
export const AppMenuItem = ({
  isBackgroundDark,
  href,
  aliases,
  onClick,
  blank = false,
  label,
  icon,
}: AppMenuItemProps) => {
  const isCurrent = useIsCurrent({ href, aliases });
  return (
    <PathLink
      href={href}
      onClick={onClick}
      blank={blank}
      aria-current={isCurrent ? "page" : undefined}
      className={menuLinkClass({ isCurrent, isBackgroundDark }, "min-h-10 py-2")}
    >
      <KitIcon name={icon} size={24} className="shrink-0" />
      <span className="min-w-0 flex-1">{label}</span>
      {blank && <KitIcon name="ExternalLinkOutline" className="shrink-0 opacity-70" />}
    </PathLink>
  );
};
