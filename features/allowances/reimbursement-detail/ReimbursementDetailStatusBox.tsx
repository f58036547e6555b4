/*
 * Lays out a coloured box with an icon, a line beside it and optional details below. The
 * background is an inline style taken from the palette, while the icon gets its colour from a
 * class name.
 */
import type { ReactNode } from "react";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { palette, type PaletteColor } from "../../../ui/theme/palette";

interface ReimbursementDetailStatusBoxProps {
  icon: KitIconName;
  /** The icon's colour. */
  iconClassName: string;
  /**
   * A key of the palette, not a CSS colour.
   */
  bgColor: PaletteColor;
  /** The line beside the icon. */
  titleElement: ReactNode;
  /**
   * Drawn below the icon's row, so it starts at the box's left padding and not under the title.
   */
  children?: ReactNode;
}

export const ReimbursementDetailStatusBox = ({
  icon,
  iconClassName,
  bgColor,
  titleElement,
  children,
}: ReimbursementDetailStatusBoxProps) => (
  <div className="rounded-lg px-4 py-3" style={{ backgroundColor: palette[bgColor] }}>
    <div className="flex items-start gap-2">
      <KitIcon name={icon} size={16} className={`mt-1 shrink-0 ${iconClassName}`} />
      <div className="min-w-0">{titleElement}</div>
    </div>
    {children}
  </div>
);
