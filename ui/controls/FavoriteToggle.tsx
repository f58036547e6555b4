import type { ComponentProps } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

interface FavoriteToggleProps extends Omit<ComponentProps<"button">, "type" | "children"> {
  active: boolean;
  /** Inverse stands on a picture, ghost in a line of text. */
  variant?: "inverse" | "ghost";
  /** What pressing it marks; it stays the same while the heart fills. */
  label: string;
}

export const FavoriteToggle = ({
  active,
  variant = "inverse",
  label,
  className,
  ...props
}: FavoriteToggleProps) => (
  <button
    type="button"
    aria-pressed={active}
    aria-label={label}
    className={cn(
      "inline-grid size-9 shrink-0 place-items-center rounded-full transition active:scale-90",
      variant === "inverse" ? "bg-white shadow-md hover:shadow-lg" : "hover:bg-neutral-lighter",
      active ? "text-error" : "text-neutral-dark hover:text-error",
      className,
    )}
    {...props}
  >
    <KitIcon name={active ? "HeartSolid" : "HeartOutline"} size={20} />
  </button>
);
