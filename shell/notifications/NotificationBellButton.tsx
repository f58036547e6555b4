import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../ui/cn";
import { buttonClass } from "../../ui/controls/buttonClass";
import { CountBadge } from "../../ui/controls/CountBadge";
import { KitIcon } from "../../ui/icons/KitIcon";

interface NotificationBellButtonProps extends Omit<ComponentProps<"button">, "type"> {
  viewer: { unreadNotificationsCount: number };
  /** Filled is a square box. */
  type?: "transparent" | "filled";
  /** The company's colour behind it asks for a light icon. */
  isBackgroundDark?: boolean;
  /** Black stands on a picture. */
  variant?: "default" | "black";
}

export const NotificationBellButton = ({
  viewer,
  type = "transparent",
  isBackgroundDark = false,
  variant = "default",
  className,
  ...props
}: NotificationBellButtonProps) => {
  const { t } = useTranslation();
  const count = viewer.unreadNotificationsCount;
  const look =
    variant === "black"
      ? ({ variant: "plain", color: "black" } as const)
      : ({ variant: "ghost", color: isBackgroundDark ? "inverse" : "neutral" } as const);
  return (
    <button
      type="button"
      aria-label={t("navigation.header.notifications", { count })}
      className={buttonClass(
        { ...look, className: cn(type === "filled" && "size-12 bg-neutral-lighter", className) },
        "button--icon-only",
      )}
      {...props}
    >
      <CountBadge position="top-right" color="danger" count={count}>
        <KitIcon name="NotificationOutline" size={24} />
      </CountBadge>
    </button>
  );
};
