import {
  lazy,
  Suspense,
  useEffect,
  useRef,
  useState,
  type FocusEvent,
  type PointerEvent,
  type ReactNode,
} from "react";
import { cn } from "../cn";
import { describeAnchor } from "./describeAnchor";
import type { TooltipBubbleProps } from "./TooltipBubble";

// A tip that can't be loaded must not take the screen with it.
const loadBubble = () => import("./TooltipBubble").catch(() => ({ default: () => null }));
const TooltipBubble = lazy(loadBubble);

const delays = { hover: 300, leave: 150, longPress: 500 };

interface TooltipProps extends Partial<Omit<TooltipBubbleProps, "anchor" | "open" | "onClose">> {
  /** What the tip is about. */
  children: ReactNode;
  disabled?: boolean;
  className?: string;
}

/**
 * A tip that shows on hover, on focus, on a tap, and on a long press where a tap does something.
 * Its text belongs to the description of what it stands on, so it needn't open to be read out.
 */
export const Tooltip = ({ children, disabled = false, className, ...bubble }: TooltipProps) => {
  const anchor = useRef<HTMLSpanElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [open, setOpen] = useState(false);
  const [used, setUsed] = useState(false);
  const text = disabled ? "" : [bubble.title, bubble.label].filter(Boolean).join(". ");

  // At every drawing: the children may have become a control, or stopped being one.
  useEffect(() => (text ? describeAnchor(anchor.current!, text) : undefined));
  useEffect(() => () => clearTimeout(timer.current), []);

  const turn = (next: boolean, delay = 0) => {
    clearTimeout(timer.current);
    if (next && !text) return;
    if (next) void loadBubble();
    timer.current = setTimeout(() => {
      if (next) setUsed(true);
      setOpen(next);
    }, delay);
  };
  const handlePress = (event: PointerEvent) => {
    if (event.pointerType === "mouse") return turn(false);
    turn(true, anchor.current?.tabIndex === 0 ? 0 : delays.longPress);
  };
  const handleRelease = (event: PointerEvent) => {
    if (event.pointerType !== "mouse" && !open && anchor.current?.tabIndex !== 0) turn(false);
  };
  const handleFocus = (event: FocusEvent) => {
    if (event.target.matches(":focus-visible")) turn(true);
  };

  return (
    <span
      ref={anchor}
      className={cn("block", className)}
      onPointerEnter={(event) => event.pointerType === "mouse" && turn(true, delays.hover)}
      onPointerLeave={(event) => event.pointerType === "mouse" && turn(false, delays.leave)}
      onPointerDown={handlePress}
      onPointerUp={handleRelease}
      onPointerCancel={handleRelease}
      onFocus={handleFocus}
      onBlur={() => turn(false)}
    >
      {children}
      {used && (
        <Suspense>
          <TooltipBubble
            {...bubble}
            anchor={anchor}
            open={open && Boolean(text)}
            onClose={() => turn(false)}
          />
        </Suspense>
      )}
    </span>
  );
};
