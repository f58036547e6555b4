import type { ComponentProps, ElementType } from "react";
import { cn } from "../cn";

const styles = {
  "heading-1": ["heading-1", "h1"],
  "heading-2": ["heading-2", "h2"],
  "heading-3": ["heading-3", "h3"],
  "heading-4": ["heading-4", "h4"],
  subtitle: ["text-subtitle", "p"],
  large: ["text-large", "p"],
  body: ["text-body", "p"],
  caption: ["text-caption", "p"],
  note: ["text-note", "p"],
  button: ["text-button", "span"],
} as const satisfies Record<string, [string, ElementType]>;

export type TextType = keyof typeof styles;

export interface TextProps extends ComponentProps<"p"> {
  type?: TextType;
  /** The element it is drawn as, when the style's own isn't right in the page's outline. */
  as?: ElementType;
  bold?: boolean;
  semibold?: boolean;
  italic?: boolean;
}

export const Text = ({
  type = "body",
  as,
  bold,
  semibold,
  italic,
  className,
  ...props
}: TextProps) => {
  const [style, element] = styles[type];
  const Element: ElementType = as ?? element;
  return (
    <Element
      className={cn(
        style,
        semibold && "font-semibold",
        bold && "font-bold",
        italic && "italic",
        className,
      )}
      {...props}
    />
  );
};
