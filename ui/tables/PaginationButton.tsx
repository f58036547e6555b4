/*
 * Draws one button of a page bar, be it a number or an arrow, and marks the current page for the
 * eye and for assistive technology.
 */
import type { ComponentProps } from "react";
import { cn } from "../cn";

/**
 * `type` is left out because the other props are spread last and would override "button".
 */
interface PaginationButtonProps extends Omit<ComponentProps<"button">, "type"> {
  /** The current page. */
  active?: boolean;
}

export const PaginationButton = ({
  active = false,
  disabled = false,
  className,
  ...props
}: PaginationButtonProps) => (
  <button
    type="button"
    disabled={disabled}
    aria-current={active ? "page" : undefined}
    className={cn(
      "grid h-8 min-w-7 place-items-center rounded-[8px] px-1 text-body font-medium text-neutral-dark tabular-nums sm:min-w-8",
      active ? "bg-primary text-on-primary" : "hover:bg-neutral-lighter",
      disabled && "cursor-not-allowed text-neutral-medium opacity-60 hover:bg-transparent",
      disabled && active && "bg-neutral-lighter",
      className,
    )}
    {...props}
  />
);
