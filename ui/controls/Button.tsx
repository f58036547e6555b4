import type { ComponentProps, MouseEvent } from "react";
import { cn } from "../cn";
import { Icon, type IconName } from "../icons/Icon";
import { Loader } from "./Loader";
import "./button.css";

export interface ButtonProps extends ComponentProps<"button"> {
  variant?: "plain" | "stroke" | "ghost";
  size?: "small" | "medium";
  color?: "primary" | "neutral" | "danger" | "inverse" | "black";
  loading?: boolean;
  /** Takes the full width of its container. */
  fluid?: boolean;
  iconLeft?: IconName;
  iconRight?: IconName;
  /** The icon is the whole button: it then needs an aria-label. */
  iconOnly?: IconName;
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
  type = "button",
  className,
  ...props
}: ButtonProps) => {
  if (iconOnly && (children || iconLeft || iconRight)) return null;

  const handleClick = (event: MouseEvent<HTMLButtonElement>) => {
    if (loading && type === "submit") event.preventDefault();
    else if (!disabled && !loading) onClick?.(event);
  };

  return (
    <button
      // eslint-disable-next-line react/button-has-type -- always one of the three native types
      type={type}
      disabled={disabled}
      aria-disabled={disabled || loading}
      aria-busy={loading || undefined}
      onClick={handleClick}
      className={cn(
        `button button--${variant} button--${size} button--${color}`,
        disabled && "button--disabled",
        loading && "button--loading",
        iconOnly && "button--icon-only",
        fluid && "w-full",
        className,
      )}
      {...props}
    >
      {iconLeft && <Icon name={iconLeft} size="small" className="button__icon button__icon-left" />}
      {children && <span className="button__content">{children}</span>}
      {iconOnly && <Icon name={iconOnly} size="small" className="button__icon" />}
      {iconRight && (
        <Icon name={iconRight} size="small" className="button__icon button__icon-right" />
      )}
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
