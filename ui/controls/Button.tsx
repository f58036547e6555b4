/*
 * Draws a native button that can be blocked in two ways, disabled or loading, and still keep the
 * focus. Focus and blur handlers track whether it is focused, and the native disabled attribute is
 * set only while it isn't. In between, the click handler does the blocking and aria-disabled tells
 * of it. Loading by itself never sets the native attribute.
 */
import { useState, type ComponentProps, type MouseEvent } from "react";
import { cn } from "../cn";
import { buttonClass, type ButtonLook } from "./buttonClass";
import { ButtonContent, type ButtonContentProps } from "./ButtonContent";
import { Loader } from "./Loader";

export interface ButtonProps
  extends Omit<ComponentProps<"button">, "color" | "className">, ButtonLook, ButtonContentProps {
  loading?: boolean;
}

export const Button = ({
  children,
  variant = "plain",
  size = "medium",
  color = "primary",
  disabled = false,
  loading = false,
  fluid = false,
  iconLeft,
  iconRight,
  iconOnly,
  onClick,
  onFocus,
  onBlur,
  type = "button",
  className,
  ...props
}: ButtonProps) => {
  // The browser would take the focus from a button that its own press disables, as saving does.
  const [hasFocus, setHasFocus] = useState(false);
  // This return must stay below useState, since React needs the same hooks in the same order at
  // each render.
  if (iconOnly && (children || iconLeft || iconRight)) return null;

  const handleClick = (event: MouseEvent<HTMLButtonElement>) => {
    // A submit button acts through the browser's default action, so skipping onClick would not be
    // enough: the form would still be sent. Preventing the default stops that, and onClick isn't
    // called either.
    if ((loading || disabled) && type === "submit") event.preventDefault();
    else if (!disabled && !loading) onClick?.(event);
  };

  return (
    <button
      // eslint-disable-next-line react/button-has-type -- always one of the three native types
      type={type}
      disabled={disabled && !hasFocus}
      onFocus={(event) => {
        setHasFocus(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setHasFocus(false);
        onBlur?.(event);
      }}
      aria-disabled={disabled || loading}
      aria-busy={loading || undefined}
      onClick={handleClick}
      className={buttonClass(
        { variant, size, color, fluid, className },
        disabled && "button--disabled",
        loading && "button--loading",
        iconOnly && "button--icon-only",
      )}
      {...props}
    >
      <ButtonContent iconLeft={iconLeft} iconOnly={iconOnly} iconRight={iconRight}>
        {children}
      </ButtonContent>
      <span className="button__loader">
        {loading && (
          <Loader
            size="medium"
            className={cn(`loader--${color}`, variant === "stroke" && "loader--stroke")}
          />
        )}
      </span>
    </button>
  );
};
