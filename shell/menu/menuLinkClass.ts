import { cn } from "../../ui/cn";

interface MenuLinkState {
  isCurrent: boolean;
  isBackgroundDark: boolean;
}

/** The look that all entries of the side menu share, readable on the company's own colour. */
export const menuLinkClass = ({ isCurrent, isBackgroundDark }: MenuLinkState, className: string) =>
  cn(
    "flex items-center gap-3 rounded-md px-3 font-semibold transition-colors",
    isBackgroundDark
      ? isCurrent
        ? "bg-primary-lighter/20 text-white"
        : "text-white/80 hover:bg-white/10 hover:text-white"
      : isCurrent
        ? "bg-primary-lightest text-primary-dark"
        : "text-neutral-darkest/75 hover:bg-neutral-darkest/5 hover:text-neutral-darkest",
    className,
  );
