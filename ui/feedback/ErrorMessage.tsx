import type { ReactNode } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { palette, type PaletteColor } from "../theme/palette";

interface ErrorMessageProps {
  message: ReactNode;
  color?: PaletteColor;
  /** The container around it already gives the space above. */
  hasContainer?: boolean;
  hideIcon?: boolean;
}

export const ErrorMessage = ({
  message,
  color = "red",
  hasContainer = false,
  hideIcon = false,
}: ErrorMessageProps) => (
  <div
    className={cn("inline-flex items-center text-caption", !hasContainer && "mt-3.5")}
    style={{ color: palette[color] }}
  >
    {!hideIcon && <KitIcon name="WarningTriangleOutline" className="shrink-0" />}
    <p className={cn(!hideIcon && "ml-3")}>{message}</p>
  </div>
);
