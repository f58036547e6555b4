/*
 * Renders a button that turns pointer drags and arrow keys into distances for its parent. A
 * pointer calls onGrab, then onPull as it moves, then onRelease; an arrow key runs all three at
 * once with a step of 10. The start ref tells whether a drag is under way: moves and releases
 * without it are ignored.
 */
import { useRef, type ComponentProps, type KeyboardEvent, type PointerEvent } from "react";

export interface Distance {
  x: number;
  y: number;
}

interface DragHandleProps extends Omit<ComponentProps<"button">, "type"> {
  /** Before a drag: the time to remember what it starts from. */
  onGrab: () => void;
  /** The distance is counted from where the drag began. */
  onPull: (distance: Distance) => void;
  onRelease?: (distance: Distance) => void;
}

const step = 10;
const arrows: Record<string, Distance> = {
  ArrowLeft: { x: -step, y: 0 },
  ArrowRight: { x: step, y: 0 },
  ArrowUp: { x: 0, y: -step },
  ArrowDown: { x: 0, y: step },
};

/** What a pointer drags, and the arrow keys push. */
export const DragHandle = ({ onGrab, onPull, onRelease, ...props }: DragHandleProps) => {
  const start = useRef<Distance>(undefined);
  const distance = ({ clientX, clientY }: PointerEvent) => ({
    x: clientX - (start.current?.x ?? clientX),
    y: clientY - (start.current?.y ?? clientY),
  });

  const grab = (event: PointerEvent<HTMLButtonElement>) => {
    event.preventDefault();
    event.stopPropagation();
    // Sends later moves to this button even when the pointer has left it; otherwise a quick drag
    // would lose the handle.
    event.currentTarget.setPointerCapture(event.pointerId);
    start.current = { x: event.clientX, y: event.clientY };
    onGrab();
  };
  const release = (event: PointerEvent) => {
    // A grab at x 100 that is released at x 130 reports 30. The start is cleared only afterwards,
    // because the distance is counted from it.
    if (start.current) onRelease?.(distance(event));
    start.current = undefined;
  };
  const push = (event: KeyboardEvent) => {
    const move = arrows[event.key];
    if (!move) return;
    event.preventDefault();
    event.stopPropagation();
    onGrab();
    onPull(move);
    onRelease?.(move);
  };

  return (
    <button
      type="button"
      onPointerDown={grab}
      onPointerMove={(event) => start.current && onPull(distance(event))}
      onPointerUp={release}
      onPointerCancel={release}
      onKeyDown={push}
      {...props}
    />
  );
};
