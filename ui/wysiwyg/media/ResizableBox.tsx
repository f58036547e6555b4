/*
 * Shows its children in a box of a given width and puts drag handles on it while it is editable
 * and selected. A grab stores the measured size, each pull works out a temporary width from that
 * stored size, and the release hands the final size to onResize. The owner is therefore told once
 * per drag, not at each move.
 */
import { useRef, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../cn";
import type { Direction } from "./directions";
import { DragHandle } from "./DragHandle";
import { resizeInProportion, type Size } from "./resizeInProportion";
import "./media.css";

interface ResizableBoxProps {
  width: number;
  min: Size;
  directions: readonly Direction[];
  editable: boolean;
  selected: boolean;
  onResize: (size: Size) => void;
  className?: string;
  handleClassName: (direction: Direction) => string;
  children: ReactNode;
}

/** A picture or video of the text, with handles while it is selected. */
export const ResizableBox = ({
  width,
  min,
  directions,
  editable,
  selected,
  onResize,
  className,
  handleClassName,
  children,
}: ResizableBoxProps) => {
  const { t } = useTranslation("communication");
  const box = useRef<HTMLDivElement>(null);
  // No render reads this, so a ref is enough. The real height is known only once a grab has
  // measured the box.
  const start = useRef<Size>({ width, height: width });
  // Undefined outside a drag, so that the width from the owner counts again.
  const [dragged, setDragged] = useState<number>();

  return (
    <div
      ref={box}
      style={{ width: dragged ?? width }}
      className={cn(
        "relative max-w-full",
        editable && "resizable-container",
        selected && "resizable-container--selected",
        className,
      )}
    >
      {children}
      {editable &&
        selected &&
        directions.map((direction) => (
          <DragHandle
            key={direction}
            aria-label={t("components.WysiwygMedia.resize")}
            // One handle does for the keyboard: they all keep the proportions.
            tabIndex={direction === "bottom-right" ? 0 : -1}
            className={handleClassName(direction)}
            onGrab={() => {
              // The box can be narrower than its width says, since max-w-full holds it within its
              // container. Measuring keeps the edge at the pointer: a width of 640 shown at 500
              // and pulled right by 20 becomes 520, not 660.
              const { offsetWidth = width, offsetHeight = width } = box.current ?? {};
              start.current = { width: offsetWidth, height: offsetHeight };
            }}
            onPull={(distance) =>
              setDragged(resizeInProportion(start.current, min, direction, distance).width)
            }
            onRelease={(distance) => {
              setDragged(undefined);
              onResize(resizeInProportion(start.current, min, direction, distance));
            }}
          />
        ))}
    </div>
  );
};
