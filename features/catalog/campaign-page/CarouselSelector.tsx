/*
 * Shows the chosen one of several things as a panel, to be changed by swipe, arrow or dot. The
 * parent owns the index: all three ways end in `move`, which notes the side the new panel comes
 * from and passes the wrapped index to `setIndex`. The index is also the panel's key, so each
 * change mounts a new one. Arrows go through `step` first, which looks after the keyboard focus as
 * well.
 */
import { useRef, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { CarouselArrowButton } from "../../../ui/controls/CarouselArrowButton";
import { movedIndex } from "./carouselMoves";
import { useSwipe } from "./useSwipe";
import "./carouselSelector.css";

interface CarouselSelectorProps {
  currentIndex: number;
  totalCount: number;
  setIndex: (index: number) => void;
  children: ReactNode;
}

/** Shows one of several things, which also is the chosen one. */
export const CarouselSelector = ({
  currentIndex,
  totalCount,
  setIndex,
  children,
}: CarouselSelectorProps) => {
  const { t } = useTranslation("common");
  const [from, setFrom] = useState<"left" | "right">();
  const move = (step: number) => {
    // The dot of the current thing asks for a step of 0, which must not touch the side of entry.
    if (!step) return;
    setFrom(step > 0 ? "right" : "left");
    // Swipes can run past an end: from index 2 of 3, a step of 1 gives (300 + 2 + 1) % 3 = 0.
    setIndex(movedIndex(currentIndex, step, totalCount));
  };
  const dots = useRef<HTMLDivElement>(null);
  const step = (by: -1 | 1) => {
    move(by);
    // Arrows are disabled at their end, so this stays within the range without wrapping. Going
    // right from 1 of 3 gives 2, the last, and the third dot takes the focus.
    const next = currentIndex + by;
    // At an end the arrow goes, and would take the keyboard's focus with it.
    if (next === 0 || next === totalCount - 1)
      dots.current?.querySelectorAll("button")[next]?.focus({ preventScroll: true });
  };
  const { offset, handlers } = useSwipe(move);
  // Stands after all hooks, whose order must not change when the count does.
  if (totalCount <= 1) return totalCount ? children : null;

  return (
    <div className="relative">
      <div className="overflow-x-clip">
        <div
          key={currentIndex}
          className="carousel-selector__panel"
          data-from={from}
          data-dragged={offset === undefined ? undefined : ""}
          style={{ translate: `${offset ?? 0}px` }}
          {...handlers}
        >
          {children}
        </div>
      </div>
      <CarouselArrowButton
        direction="left"
        disabled={currentIndex === 0}
        onClick={() => step(-1)}
        className="absolute top-1/2 -left-5 hidden -translate-y-8 md:inline-grid"
      />
      <CarouselArrowButton
        direction="right"
        disabled={currentIndex === totalCount - 1}
        onClick={() => step(1)}
        className="absolute top-1/2 -right-5 hidden -translate-y-8 md:inline-grid"
      />
      <div ref={dots} className="mt-1 flex justify-center">
        {Array.from({ length: totalCount }, (_, index) => (
          <button
            key={index}
            type="button"
            aria-label={t("pagination.page", { page: index + 1 })}
            aria-current={index === currentIndex}
            onClick={() => move(index - currentIndex)}
            className="grid size-6 place-items-center"
          >
            <span
              className={cn(
                "size-2 rounded-full transition-colors",
                index === currentIndex ? "bg-primary" : "bg-neutral-light",
              )}
            />
          </button>
        ))}
      </div>
    </div>
  );
};
