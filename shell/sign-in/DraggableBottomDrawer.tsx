import { useRef, useState, type PointerEvent, type ReactNode } from "react";
import { cn } from "../../ui/cn";
import { followDrag, opensOnRelease } from "./drawerDrag";
import "./bottomDrawer.css";

interface DraggableBottomDrawerProps {
  drawerHeight?: number;
  /** How far down it stands while closed. */
  initOffsetY?: number;
  onOpenChange?: (isOpen: boolean) => void;
  /** What the drawer holds, for its button. */
  label: string;
  /** The part that shows while the drawer is closed. */
  handle: ReactNode;
  className?: string;
  children: ReactNode;
}

const dragStart = 6;

/** A panel at the bottom edge that a finger pulls up, and a tap or a key opens as well. */
export const DraggableBottomDrawer = ({
  drawerHeight = 400,
  initOffsetY = 400,
  onOpenChange,
  label,
  handle,
  className,
  children,
}: DraggableBottomDrawerProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const [dragged, setDragged] = useState<number>();
  const drag = useRef<{ from: number; movement: number }>(undefined);
  // Letting go after a drag also clicks what lies under the finger.
  const wasDragged = useRef(false);
  const settled = isOpen ? 0 : initOffsetY;

  const settle = (next: boolean) => {
    setIsOpen(next);
    onOpenChange?.(next);
  };

  const move = (event: PointerEvent<HTMLElement>) => {
    if (!drag.current) return;
    const movement = event.clientY - drag.current.from;
    if (Math.abs(movement) < dragStart && dragged === undefined) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    drag.current.movement = movement;
    setDragged((last) => followDrag(settled, movement, initOffsetY) ?? last ?? settled);
  };

  const release = () => {
    const movement = drag.current?.movement;
    drag.current = undefined;
    if (dragged === undefined || movement === undefined) return;
    setDragged(undefined);
    wasDragged.current = true;
    settle(opensOnRelease(movement, drawerHeight));
  };

  return (
    <>
      {isOpen && <div role="presentation" className="drawer-veil" onClick={() => settle(false)} />}
      <div
        role="presentation"
        className={cn("pull-drawer", dragged !== undefined && "pull-drawer--dragged", className)}
        style={{ height: drawerHeight, translate: `0 ${dragged ?? settled}px` }}
        onPointerDown={(event) => {
          drag.current = { from: event.clientY, movement: 0 };
          wasDragged.current = false;
        }}
        onPointerMove={move}
        onPointerUp={release}
        onPointerCancel={release}
        onKeyDown={(event) => event.key === "Escape" && isOpen && settle(false)}
      >
        <button
          type="button"
          aria-expanded={isOpen}
          aria-label={label}
          className="pull-drawer__handle"
          onClick={({ detail: pointerClicks }) => {
            if (!pointerClicks || !wasDragged.current) settle(!isOpen);
          }}
        >
          {handle}
        </button>
        <div className="pull-drawer__content" inert={!isOpen}>
          {children}
        </div>
      </div>
    </>
  );
};
