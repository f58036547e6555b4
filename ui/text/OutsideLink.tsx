import type { ComponentProps } from "react";

/** Marked words in a text that open another site in a tab of its own; without one, just the words. */
export const OutsideLink = ({ children, ...props }: ComponentProps<"a">) =>
  props.href ? (
    <a
      target="_blank"
      rel="noopener noreferrer"
      className="font-semibold text-primary-dark underline underline-offset-2"
      {...props}
    >
      {children}
    </a>
  ) : (
    children
  );
