import { cn } from "../cn";
import "./button.css";

export interface ButtonLook {
  variant?: "plain" | "stroke" | "ghost";
  size?: "small" | "medium";
  color?: "primary" | "neutral" | "danger" | "success" | "inverse" | "black";
  /** Takes the full width of its container. */
  fluid?: boolean;
  className?: string | undefined;
}

/** The classes that make an element look like a button. */
export const buttonClass = (
  { variant = "plain", size = "medium", color = "primary", fluid, className }: ButtonLook,
  ...states: (string | false | undefined)[]
) =>
  cn(
    `button button--${variant} button--${size} button--${color}`,
    ...states,
    // Beside another one it takes its share.
    fluid && "w-full shrink",
    className,
  );
