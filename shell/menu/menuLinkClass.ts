import { cn } from "../../ui/cn";

interface MenuLinkState {
  isCurrent: boolean;
  isBackgroundDark: boolean;
}

/** The look that all entries of the side menu share; their texts have the menu's own colour. */
export const menuLinkClass = ({ isCurrent, isBackgroundDark }: MenuLinkState, className: string) =>
  cn(
    "flex items-center gap-3 rounded-md px-3 font-semibold transition-colors",
    isCurrent && "bg-primary-lightest text-primary-dark",
    !isCurrent && (isBackgroundDark ? "hover:bg-black/15" : "hover:bg-neutral-darkest/5"),
    className,
  );
