/*
 * Draws a rounded label with an optional icon on either side. The colour and variant pick its
 * classes from a table, and an onClick decides whether the same content stands in a button or in a
 * plain span.
 */
import type { MouseEventHandler, ReactNode } from "react";
import { cn } from "../cn";
import { AnyIcon, type AnyIconName } from "../icons/AnyIcon";

/**
 * Each colour needs both variants, since the lookup has no fallback. Ghost black is the one entry
 * that colours the border instead of filling the background.
 */
const looks = {
  primary: { plain: "bg-primary text-on-primary", ghost: "bg-primary-lightest text-primary-dark" },
  neutral: {
    plain: "bg-neutral-medium text-white",
    ghost: "bg-neutral-lighter text-neutral-dark",
  },
  black: {
    plain: "bg-neutral-darkest text-white",
    ghost: "border-neutral-light text-neutral-darkest",
  },
  info: { plain: "bg-info text-white", ghost: "bg-info/10 text-info" },
  success: { plain: "bg-success text-white", ghost: "bg-success-lighter text-success" },
  warning: { plain: "bg-yellow text-neutral-darkest", ghost: "bg-warning-lighter text-warning" },
  danger: { plain: "bg-error text-white", ghost: "bg-error-lighter text-error" },
};

/**
 * Taken from the keys of the table, so a new entry there is at once a colour that callers may
 * pass.
 */
export type TagColor = keyof typeof looks;

interface TagProps {
  children: ReactNode;
  color?: TagColor;
  /** Ghost is the quiet form, for states and kinds; plain is for what must stand out. */
  variant?: "plain" | "ghost";
  iconLeft?: AnyIconName;
  iconRight?: AnyIconName;
  /** Makes the tag a button. */
  onClick?: MouseEventHandler<HTMLButtonElement>;
  className?: string;
}

export const Tag = ({
  children,
  color = "neutral",
  variant = "ghost",
  iconLeft,
  iconRight,
  onClick,
  className,
}: TagProps) => {
  // The transparent border is there for all colours, so a tag with a visible border is no larger
  // than the others.
  const classes = cn(
    "inline-flex min-h-6 max-w-full items-center gap-1 rounded-full border border-transparent px-2.5 text-caption font-semibold",
    looks[color][variant],
    onClick && "transition-[filter] hover:brightness-95",
    className,
  );
  // In a narrow place the text is cut with an ellipsis, while the icons refuse to shrink.
  const content = (
    <>
      {iconLeft && <AnyIcon name={iconLeft} className="shrink-0" />}
      <span className="truncate">{children}</span>
      {iconRight && <AnyIcon name={iconRight} className="shrink-0" />}
    </>
  );
  // Without a handler the tag is no tab stop and isn't announced as a button.
  return onClick ? (
    <button type="button" className={classes} onClick={onClick}>
      {content}
    </button>
  ) : (
    <span className={classes}>{content}</span>
  );
};
