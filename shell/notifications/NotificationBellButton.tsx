/*
 * Draws the bell button with its number of unread notifications, styled for the header that it
 * stands on.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../ui/cn";
import { CountBadge } from "../../ui/controls/CountBadge";
import { KitIcon } from "../../ui/icons/KitIcon";
import { headerIconClass, type HeaderIconLook } from "../../frame/header/headerIconClass";

/**
 * The native type is left out because that name chooses the look here; the element itself is fixed
 * to "button", so it doesn't submit a form.
 */
interface NotificationBellButtonProps
  extends Omit<ComponentProps<"button">, "type" | "className">, HeaderIconLook {
  viewer: { unreadNotificationsCount: number };
  /** Filled is a square box. */
  type?: "transparent" | "filled";
}

/**
 * The remaining props are spread last, which is how the ref, the click handler and the aria
 * attributes of the drop-down reach the button.
 */
export const NotificationBellButton = ({
  viewer,
  type = "transparent",
  isBackgroundDark,
  variant,
  className,
  ...props
}: NotificationBellButtonProps) => {
  const { t } = useTranslation();
  // Goes into the label as well as the badge, because aria-label replaces the button's content for
  // screen readers.
  const count = viewer.unreadNotificationsCount;
  return (
    <button
      type="button"
      aria-label={t("navigation.header.notifications", { count })}
      className={headerIconClass({
        isBackgroundDark,
        variant,
        className: cn(type === "filled" && "size-12 bg-neutral-lighter", className),
      })}
      {...props}
    >
      <CountBadge position="top-right" color="danger" count={count}>
        <KitIcon name="NotificationOutline" size={24} />
      </CountBadge>
    </button>
  );
};
