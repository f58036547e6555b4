/*
 * Follows the primary pointer and gives back the offset to draw the element at, with the handlers
 * to spread on it. Pressing sets the start, moving updates offset and trail, and releasing turns
 * the two into a step for `onSwipe`; a cancelled drag only resets.
 */
import { useRef, useState, type PointerEvent } from "react";
import { swipeStep } from "./carouselMoves";

interface Point {
  x: number;
  time: number;
}

/** Moves an element with the finger, and tells where a quick drag leads. */
export const useSwipe = (onSwipe: (step: -1 | 1) => void) => {
  const start = useRef<number>(undefined);
  const trail = useRef<Point[]>([]);
  const [offset, setOffset] = useState<number>();

  const end = (isSwipe: boolean) => {
    const [first, last] = [trail.current[0], trail.current.at(-1)];
    // Two different times are needed, or the speed would be divided by zero. 30 px in 60 ms gives
    // 500 px/s.
    if (isSwipe && first && last && offset && last.time > first.time) {
      const velocity = ((last.x - first.x) / (last.time - first.time)) * 1000;
      const step = swipeStep(offset, velocity);
      if (step) onSwipe(step);
    }
    // Without a start, later moves are ignored until the next press.
    start.current = undefined;
    setOffset(undefined);
  };

  return {
    /** In px; undefined while nothing is dragged. */
    offset,
    handlers: {
      onPointerDown: (event: PointerEvent) => {
        if (!event.isPrimary || event.button !== 0) return;
        start.current = event.clientX;
        trail.current = [{ x: event.clientX, time: event.timeStamp }];
      },
      onPointerMove: (event: PointerEvent) => {
        if (start.current === undefined) return;
        const moved = event.clientX - start.current;
        // Only now, so that a press stays a press.
        if (offset === undefined && Math.abs(moved) < 4) return;
        // With the capture, moves and the release still arrive here once the pointer has left the
        // element.
        event.currentTarget.setPointerCapture(event.pointerId);
        trail.current.push({ x: event.clientX, time: event.timeStamp });
        // Keeps the last 100 ms, so the speed is that of the drag's end, not its average.
        trail.current = trail.current.filter(({ time }) => event.timeStamp - time < 100);
        setOffset(moved);
      },
      onPointerUp: () => end(true),
      onPointerCancel: () => end(false),
    },
  };
};
