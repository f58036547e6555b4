import type { ReactNode } from "react";
import { cn } from "../cn";

/** A long value grows away from the child, which would else vanish under it. */
const overEdge = "max(-66.67%, -0.85rem)";

/** The point on the child, and how far the badge moves back from it, in parts of its own size. */
const places = {
  top: ["50%", "0%", "-50%", "-50%"],
  right: ["100%", "50%", "-50%", "-50%"],
  bottom: ["50%", "100%", "-50%", "-50%"],
  left: ["0%", "50%", "-50%", "-50%"],
  "top-right": ["100%", "0%", overEdge, "-33.33%"],
  "top-left": ["0%", "0%", "-33.33%", "-33.33%"],
  "bottom-right": ["100%", "100%", "-66.67%", "-66.67%"],
  "bottom-left": ["0%", "100%", "-33.33%", "-66.67%"],
  cart: ["100%", "4px", overEdge, "-33.33%"],
  /** On the rim of a round button. */
  round: ["calc(100% - 6px)", "6px", "-50%", "-50%"],
} as const;

const styles = {
  primary: "bg-primary text-on-primary",
  success: "bg-success text-white",
  danger: "bg-error text-white",
  inverse: "bg-white text-neutral-darkest",
};

export interface BadgeProps {
  /** Without it only the children show. */
  value?: number | string | null | undefined;
  children?: ReactNode;
  position?: keyof typeof places;
  /** Small is a dot without the value. */
  size?: "small" | "medium";
  style?: keyof typeof styles;
  isOutline?: boolean;
  /** What the badge counts. A dot is called by it, a number is read as it stands. */
  title?: string | undefined;
  className?: string | undefined;
}

export const Badge = ({
  value,
  children,
  position = "top-right",
  size = "medium",
  style = "primary",
  isOutline = true,
  title,
  className,
}: BadgeProps) => {
  const [left, top, x, y] = places[position];
  const placed = Boolean(children) || position === "cart";
  const isShown = value !== undefined && value !== null;
  // Empty, it would still take its gap beside a text.
  if (!isShown && !children) return null;
  return (
    <span className={cn("inline-flex", className)}>
      <span className="relative inline-flex">
        {children}
        {isShown && (
          <span
            title={title}
            {...(title && size === "small" && { role: "img", "aria-label": title })}
            className={cn(
              "pointer-events-none inline-flex items-center justify-center rounded-full text-note font-semibold tabular-nums",
              size === "small" ? "size-2" : "h-5 min-w-5 px-1",
              styles[style],
              isOutline && "shadow-md",
              placed && "absolute",
            )}
            style={placed ? { left, top, translate: `${x} ${y}` } : undefined}
          >
            {size === "medium" && value}
          </span>
        )}
      </span>
    </span>
  );
};
