/*
 * Shows the name, share and value of an arc next to the pointer, rendered through a portal. It is
 * hidden from screen readers and ignores the pointer.
 */
import { createPortal } from "react-dom";
import { usePortal } from "../../../ui/overlays/usePortal";

interface CircleGraphTooltipProps {
  name: string;
  share: string;
  value: string;
  /**
   * Viewport coordinates; the left edge stops 15rem before the right border, leaving room for the
   * widest tooltip.
   */
  x: number;
  y: number;
}

/** Above everything, dialogs too: inside one, "fixed" would mean fixed in the dialog. */
export const CircleGraphTooltip = ({ name, share, value, x, y }: CircleGraphTooltipProps) =>
  createPortal(
    <div
      aria-hidden
      className="pointer-events-none fixed z-[1000] max-w-60 rounded-lg bg-neutral-dark px-3 py-2 text-body text-white shadow-lg"
      style={{ left: `min(${x + 8}px, 100vw - 15rem)`, top: y + 8 }}
    >
      <div className="text-caption opacity-80">{name}</div>
      {share} - <span className="opacity-80">{value}</span>
    </div>,
    usePortal("graph-tips"),
  );
