import { createLink } from "@tanstack/react-router";
import type { ComponentProps } from "react";
import { buttonClass, type ButtonLook } from "./buttonClass";
import { ButtonContent, type ButtonContentProps } from "./ButtonContent";

interface ButtonAnchorProps
  extends Omit<ComponentProps<"a">, "color" | "className">, ButtonLook, ButtonContentProps {}

/** A link to another site that looks like a button. */
export const ButtonAnchor = ({
  children,
  variant,
  size,
  color,
  fluid,
  iconLeft,
  iconRight,
  iconOnly,
  className,
  ...props
}: ButtonAnchorProps) => (
  <a
    className={buttonClass(
      { variant, size, color, fluid, className },
      // A link that can't be followed now.
      Boolean(props["aria-disabled"]) && "button--disabled",
      iconOnly && "button--icon-only",
    )}
    {...props}
  >
    <ButtonContent iconLeft={iconLeft} iconOnly={iconOnly} iconRight={iconRight}>
      {children}
    </ButtonContent>
  </a>
);

/** A link to a screen that looks like a button: a button may not stand inside a link. */
export const ButtonLink = createLink(ButtonAnchor);
