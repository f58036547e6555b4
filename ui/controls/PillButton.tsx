/*
 * Draws a pill-shaped control as a native button, or as a span with the button role where a button
 * may not stand. Both share one set of classes, styles and click handler. The span also gets a tab
 * stop and a key handler, which a native button has by itself.
 */
import type { KeyboardEvent, MouseEvent, ReactNode } from "react";
import { cn } from "../cn";
import { palette, steps, type PaletteColor } from "../theme/palette";

interface PillButtonProps {
  children?: ReactNode;
  /** In steps of the spacing scale, as the height. */
  width?: number | "full";
  height?: number | "full";
  bgColor?: PaletteColor;
  selected?: boolean;
  shadowed?: boolean;
  onClick?: (event: MouseEvent<HTMLElement>) => void;
  /** For places where a button may not stand, such as inside a link. */
  asSpan?: boolean;
  className?: string;
}

/**
 * A number becomes spacing steps, 0 included, and "full" becomes "100%". Undefined stays
 * undefined, so React leaves that style out.
 */
const length = (size: number | "full" | undefined) =>
  typeof size === "number" ? steps(size) : size && "100%";

const clickByKey = (event: KeyboardEvent<HTMLElement>) => {
  // Keys pressed in a focusable child bubble up to here and must keep their own meaning.
  if (event.target !== event.currentTarget || (event.key !== "Enter" && event.key !== " ")) return;
  // Space would otherwise scroll the page.
  event.preventDefault();
  // A real click event is sent, so onClick gets a mouse event for keys too, and it bubbles to a
  // link around the span.
  event.currentTarget.click();
};

export const PillButton = ({
  children,
  width,
  height,
  bgColor = "grey-light",
  selected = false,
  shadowed = false,
  onClick,
  asSpan = false,
  className,
}: PillButtonProps) => {
  const look = {
    className: cn(
      "inline-flex cursor-pointer items-center justify-center rounded-2xl border border-transparent",
      selected && "border-primary",
      shadowed && "shadow-md transition-shadow duration-200 hover:shadow-lg",
      className,
    ),
    style: { width: length(width), height: length(height), backgroundColor: palette[bgColor] },
    onClick,
  };
  return asSpan ? (
    // A button may not stand there.
    <span role="button" tabIndex={0} onKeyDown={clickByKey} {...look}>
      {children}
    </span>
  ) : (
    <button type="button" {...look}>
      {children}
    </button>
  );
};
