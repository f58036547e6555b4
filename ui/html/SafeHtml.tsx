import { useMemo, type ComponentProps } from "react";
import { sanitizeHtml } from "./sanitizeHtml";

interface SafeHtmlProps extends Omit<
  ComponentProps<"div">,
  "children" | "dangerouslySetInnerHTML"
> {
  html: string | null | undefined;
  /** A span where the text stands inside a paragraph. */
  as?: "div" | "span";
}

/** Shows HTML that people or servers wrote. Nothing in it can run. */
export const SafeHtml = ({ html, as: Element = "div", ...props }: SafeHtmlProps) => {
  const safe = useMemo(() => ({ __html: sanitizeHtml(html ?? "") }), [html]);
  // eslint-disable-next-line react/no-danger -- the one place for it: the HTML is sanitised here
  return <Element {...props} dangerouslySetInnerHTML={safe} />;
};
