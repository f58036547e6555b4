import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { cn } from "../../../ui/cn";
import { takeFocus } from "../../../ui/takeFocus";
import type { TextProps } from "../../../ui/text/Text";

/** The heading of a step, from which the keyboard and screen readers go on. */
export const StepTitle = ({ className, ...props }: TextProps) => (
  <OverlayTitle
    ref={takeFocus}
    tabIndex={-1}
    bold
    className={cn("scroll-mt-20 pr-10 outline-none", className)}
    {...props}
  />
);
