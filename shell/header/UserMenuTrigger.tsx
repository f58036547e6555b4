/*
 * Draws the button with the person's picture, first name and arrow. It serves both as the
 * placeholder before the menu has loaded and as the trigger inside UserMenuDropdown, so both look
 * alike.
 */
import type { ComponentProps } from "react";
import { cn } from "../../ui/cn";
import { KitIcon } from "../../ui/icons/KitIcon";
import { Avatar } from "../../ui/pictures/Avatar";

interface UserMenuTriggerProps extends ComponentProps<"button"> {
  viewer: { firstName: string | null; lastName: string | null; avatarURL: string | null };
}

/**
 * The remaining props have to reach the button: the menu hands its handlers and state through
 * them, and the arrow turns by the button's popup-open attribute. Being spread last, they can also
 * replace the type and aria-haspopup.
 */
export const UserMenuTrigger = ({ viewer, className, ...props }: UserMenuTriggerProps) => (
  <button
    type="button"
    aria-haspopup="menu"
    className={cn(
      "group flex h-12 shrink-0 items-center gap-2 rounded-lg pr-2 transition-colors",
      className,
    )}
    {...props}
  >
    <Avatar
      size="small"
      variant="rounded_md"
      imgUrl={viewer.avatarURL}
      firstName={viewer.firstName}
      lastName={viewer.lastName}
    />
    <span className="max-w-32 truncate font-semibold max-lg:sr-only">{viewer.firstName}</span>
    <KitIcon
      name="ChevronDownOutline"
      className="shrink-0 transition-transform group-data-popup-open:rotate-180"
    />
  </button>
);
