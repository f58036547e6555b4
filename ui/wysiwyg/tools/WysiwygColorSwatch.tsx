/*
 * Draws one colour as a pressable square and leaves the press itself to the caller's props.
 */
import type { ComponentProps } from "react";
import { cn } from "../../cn";
import colorPickerIcon from "./colorPickerIcon.svg";
import type { PaletteColor } from "./palettes";

interface WysiwygColorSwatchProps extends Omit<ComponentProps<"button">, "color"> {
  /**
   * When undefined, the square gets no background and shows the picker icon instead, whose alt
   * text names the button unless an aria-label is passed.
   */
  color: PaletteColor;
  active: boolean;
}

export const WysiwygColorSwatch = ({
  color,
  active,
  className,
  ...props
}: WysiwygColorSwatchProps) => (
  <button
    type="button"
    aria-pressed={active}
    style={{ backgroundColor: color }}
    className={cn(
      "grid size-8 place-items-center overflow-hidden rounded-md border border-neutral-light forced-color-adjust-none",
      active && "ring-2 ring-primary-dark ring-offset-2",
      className,
    )}
    {...props}
  >
    {color === undefined && <img src={colorPickerIcon} alt="Color Picker" />}
  </button>
);
