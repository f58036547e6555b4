import type { AnyIconName } from "../icons/AnyIcon";
import { Button, type ButtonProps } from "./Button";

interface IconButtonProps extends Omit<
  ButtonProps,
  "children" | "iconLeft" | "iconRight" | "iconOnly" | "fluid" | "aria-label"
> {
  icon: AnyIconName;
  /** What the button does, for those who don't see the icon. */
  label: string;
}

export const IconButton = ({
  icon,
  label,
  variant = "ghost",
  color = "neutral",
  ...props
}: IconButtonProps) => (
  <Button iconOnly={icon} aria-label={label} variant={variant} color={color} {...props} />
);
