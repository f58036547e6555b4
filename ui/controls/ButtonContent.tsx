/*
 * Draws the inside of a button or of a link that looks like one, in a fixed order: left icon,
 * text, lone icon, right icon. It returns a fragment, so these parts become direct children of the
 * element around it.
 */
import type { ReactNode } from "react";
import { AnyIcon, type AnyIconName } from "../icons/AnyIcon";

export interface ButtonContentProps {
  children?: ReactNode;
  iconLeft?: AnyIconName | undefined;
  iconRight?: AnyIconName | undefined;
  /** The icon is the whole button: it then needs an aria-label. */
  iconOnly?: AnyIconName | undefined;
}

export const ButtonContent = ({ children, iconLeft, iconRight, iconOnly }: ButtonContentProps) => (
  <>
    {iconLeft && <AnyIcon name={iconLeft} className="button__icon button__icon-left" />}
    {children && <span className="button__content">{children}</span>}
    {iconOnly && <AnyIcon name={iconOnly} className="button__icon" />}
    {iconRight && <AnyIcon name={iconRight} className="button__icon button__icon-right" />}
  </>
);
