import { Link, type LinkProps } from "@tanstack/react-router";
import { CountBadge } from "../../ui/controls/CountBadge";
import { KitIcon, type KitIconName } from "../../ui/icons/KitIcon";
import { headerIconClass, type HeaderIconLook } from "./headerIconClass";

interface HeaderIconLinkProps extends HeaderIconLook {
  to: NonNullable<LinkProps["to"]>;
  icon: KitIconName;
  /** What it leads to, with the count, for those who don't see them. */
  label: string;
  count: number;
  color: "primary" | "danger";
}

/** An icon with a count over it, in the headers. */
export const HeaderIconLink = ({ to, icon, label, count, color, ...look }: HeaderIconLinkProps) => (
  <Link to={to} aria-label={label} className={headerIconClass(look)}>
    <CountBadge
      position="top-right"
      count={count}
      // The company's two colours may be alike.
      color={look.isBackgroundDark && color === "primary" ? "inverse" : color}
    >
      <KitIcon name={icon} size={24} />
    </CountBadge>
  </Link>
);
