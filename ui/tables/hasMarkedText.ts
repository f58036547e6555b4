import type { MouseEvent } from "react";

let pressedAt = { x: 0, y: 0 };
window.addEventListener(
  "mousedown",
  ({ clientX, clientY }) => {
    pressedAt = { x: clientX, y: clientY };
  },
  { capture: true },
);

/** Less is a hand that shakes, in pixels. */
const slip = 8;

/**
 * Whether a click ends a press that went over text to mark it, which opens nothing. Text that was
 * marked before may still be so at a mere click on it, and a key leaves it as it is.
 */
export const hasMarkedText = ({ detail, clientX, clientY }: MouseEvent): boolean =>
  detail > 0 &&
  Math.hypot(clientX - pressedAt.x, clientY - pressedAt.y) > slip &&
  getSelection()?.type === "Range";
