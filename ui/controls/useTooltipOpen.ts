import {
  useEffect,
  useRef,
  useState,
  type FocusEvent,
  type MouseEvent,
  type PointerEvent,
  type RefObject,
} from "react";

const delays = { hover: 300, leave: 150, hold: 400 };

/**
 * Opens a tip on hover, on focus from the keyboard, and by touch: at a tap where a tap does nothing
 * else, otherwise when it is held. A click leaves it open where a tap opens it.
 */
export const useTooltipOpen = (
  anchor: RefObject<HTMLElement | null>,
  opensAtPress: boolean,
  onSoon: () => void,
) => {
  const [open, setOpen] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const held = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const turn = (next: boolean, delay = 0) => {
    clearTimeout(timer.current);
    if (next) onSoon();
    timer.current = setTimeout(() => {
      held.current = next && delay === delays.hold;
      setOpen(next);
    }, delay);
  };
  const opensAtTap = () => opensAtPress || anchor.current?.tabIndex === 0;
  const release = (event: PointerEvent) => {
    if (event.pointerType !== "mouse" && !open && !opensAtTap()) turn(false);
  };

  return {
    open,
    close: () => turn(false),
    handlers: {
      onPointerEnter: (event: PointerEvent) =>
        event.pointerType === "mouse" && turn(true, delays.hover),
      onPointerLeave: (event: PointerEvent) =>
        event.pointerType === "mouse" && turn(false, delays.leave),
      onPointerDown: (event: PointerEvent) => {
        held.current = false;
        if (event.pointerType === "mouse") turn(opensAtTap());
        else turn(true, opensAtTap() ? 0 : delays.hold);
      },
      onPointerUp: release,
      onPointerCancel: release,
      onClickCapture: (event: MouseEvent) => {
        // Holding a control tells what it does, so letting go must not do it.
        if (!held.current) return;
        held.current = false;
        event.preventDefault();
        event.stopPropagation();
      },
      onFocus: (event: FocusEvent) => event.target.matches(":focus-visible") && turn(true),
      onBlur: () => turn(false),
    },
  };
};
