import { Link, type LinkProps } from "@tanstack/react-router";
import { buttonClass } from "../../ui/controls/buttonClass";
import { CountBadge } from "../../ui/controls/CountBadge";
import { KitIcon, type KitIconName } from "../../ui/icons/KitIcon";

export interface HeaderIconLook {
  /** The company's colour behind it asks for a light icon. */
  isBackgroundDark?: boolean;
  /** Black stands on a picture. */
  variant?: "default" | "black";
  className?: string;
}

interface HeaderIconLinkProps extends HeaderIconLook {
  to: NonNullable<LinkProps["to"]>;
  icon: KitIconName;
  /** What it leads to, with the count, for those who don't see them. */
  label: string;
  count: number;
  color: "primary" | "danger";
  showZero?: boolean;
}

/** An icon with a count over it, in the headers. */
export const HeaderIconLink = ({
  to,
  icon,
  label,
  count,
  color,
  showZero = false,
  isBackgroundDark = false,
  variant = "default",
  className,
}: HeaderIconLinkProps) => {
  const neutral = isBackgroundDark ? "inverse" : "neutral";
  return (
    <Link
      to={to}
      aria-label={label}
      className={buttonClass(
        {
          variant: variant === "black" ? "plain" : "ghost",
          color: variant === "black" ? "black" : neutral,
          className,
        },
        "button--icon-only",
      )}
    >
      <CountBadge
        position="top-right"
        count={count}
        // The company's two colours may be alike.
        color={isBackgroundDark && color === "primary" ? "inverse" : color}
        showZero={showZero}
      >
        <KitIcon name={icon} size={24} />
      </CountBadge>
    </Link>
  );
};
