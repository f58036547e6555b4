/*
 * Draws a full-width button with an icon before its label, for use in a bottom drawer.
 */
import type { ComponentProps } from "react";
import { cn } from "../../../ui/cn";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";

/**
 * Takes what a native button takes. These props are spread last, so disabled and aria-pressed
 * reach the element, where the styles respond to them.
 */
interface OrderDrawerEntryProps extends ComponentProps<"button"> {
  icon: KitIconName;
}

/** One entry of an order's menu on phones, large enough for a thumb. */
export const OrderDrawerEntry = ({
  icon,
  className,
  children,
  ...props
}: OrderDrawerEntryProps) => (
  <button
    type="button"
    className={cn(
      "flex min-h-14 w-full items-center gap-3 rounded-lg border border-neutral-lighter px-4 text-left text-large font-semibold",
      "transition active:bg-neutral-lightest disabled:opacity-50 aria-pressed:border-primary aria-pressed:bg-primary-lightest",
      className,
    )}
    {...props}
  >
    <KitIcon name={icon} size={24} className="shrink-0 text-primary-dark" />
    <span className="min-w-0 flex-1">{children}</span>
  </button>
);
