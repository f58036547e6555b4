import {
  lazy,
  Suspense,
  useEffect,
  useRef,
  useState,
  type ComponentType,
  type ReactNode,
} from "react";
import { cn } from "../cn";
import { describeAnchor, type Description } from "./describeAnchor";
import type { TooltipBubbleProps } from "./TooltipBubble";
import { useTooltipOpen } from "./useTooltipOpen";

// A tip that can't be loaded must not take the screen with it.
const NoBubble: ComponentType<TooltipBubbleProps> = () => null;
const loadBubble = (): Promise<{ default: ComponentType<TooltipBubbleProps> }> =>
  import("./TooltipBubble").catch(() => ({ default: NoBubble }));
const TooltipBubble = lazy(loadBubble);

/** What markup says, a blank between its blocks. A parsed document is inert: nothing in it runs. */
const textOf = (html: string) =>
  new DOMParser()
    .parseFromString(html.replaceAll(/<(?=\/(p|div|li)>|br)/g, " <"), "text/html")
    .body.textContent.replaceAll(/\s+/g, " ")
    .trim();

interface TooltipProps extends Omit<TooltipBubbleProps, "anchor" | "open" | "onClose"> {
  /** What the tip is about. */
  children: ReactNode;
  disabled?: boolean;
  /** A press on a control in it opens it, or leaves it open: it tells what the press did, or is all it does. */
  opensAtPress?: boolean;
  className?: string;
}

/** A short explanation beside its children. Screen readers get it as their description. */
export const Tooltip = ({
  children,
  disabled = false,
  opensAtPress = false,
  className,
  ...bubble
}: TooltipProps) => {
  const anchor = useRef<HTMLSpanElement>(null);
  const description = useRef<Description>(undefined);
  const [used, setUsed] = useState(false);
  const { open, close, handlers } = useTooltipOpen(anchor, opensAtPress, () => setUsed(true));
  const html = bubble.labelDangerouslySetInnerHTML;
  const label = html ? textOf(html) : bubble.label;
  const text = disabled ? "" : [bubble.title, label].filter(Boolean).join(". ");

  // At every drawing: the children may have become a control, or stopped being one.
  useEffect(() => {
    description.current = describeAnchor(anchor.current!, text, description.current);
  });

  return (
    <span ref={anchor} className={cn("block", className)} {...(text && handlers)}>
      {children}
      {used && (
        <Suspense>
          <TooltipBubble {...bubble} anchor={anchor} open={open && !!text} onClose={close} />
        </Suspense>
      )}
    </span>
  );
};
