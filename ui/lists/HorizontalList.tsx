/*
 * Draws a horizontal FlatList in a positioned box and lays an arrow over each side that still
 * hides cards. One ref ties the parts together: useScrollShadow measures the row through it, and
 * an arrow scrolls the same element. That scroll leads to a new measurement, which shows or drops
 * the arrows.
 */
import { useRef } from "react";
import { cn } from "../cn";
import { CarouselArrowButton } from "../controls/CarouselArrowButton";
import { FlatList, type FlatListProps } from "./FlatList";
import { useScrollShadow } from "./useScrollShadow";
import "./horizontalList.css";
import { scrollBehavior } from "../theme/motion";

/** A row of cards that scrolls sideways; with a mouse, arrows move it by what is visible. */
export const HorizontalList = <Item extends object>({
  endReachedThreshold = 0.1,
  className,
  wrapperClassName,
  ...props
}: Omit<FlatListProps<Item>, "direction" | "ref">) => {
  const row = useRef<HTMLDivElement>(null);
  // Both sides are false until the first measurement, so no arrow is drawn with the first render.
  const [{ h: hidden }] = useScrollShadow(row);

  // A step is 80% of the visible width: a row 1000 px wide moves by 800 px, so cards near the edge
  // stay in view.
  const scroll = (step: 1 | -1) =>
    row.current?.scrollBy({
      left: step * row.current.clientWidth * 0.8,
      behavior: scrollBehavior(),
    });
  // They stand where the cards end, which is not always where the list does.
  const arrow = "absolute top-1/2 z-10 hidden -translate-y-1/2 pointer-fine:grid";

  return (
    <div className={cn("relative min-w-0", className)}>
      <FlatList
        ref={row}
        direction="horizontal"
        endReachedThreshold={endReachedThreshold}
        className="horizontal-list w-auto"
        wrapperClassName={cn("gap-4", wrapperClassName)}
        {...props}
      />
      {hidden.left && (
        <CarouselArrowButton
          direction="left"
          onClick={() => scroll(-1)}
          className={cn(arrow, "left-[calc(1rem-var(--list-edge,0.75rem))]")}
        />
      )}
      {hidden.right && (
        <CarouselArrowButton
          direction="right"
          onClick={() => scroll(1)}
          className={cn(arrow, "right-[calc(1rem-var(--list-edge,0.75rem))]")}
        />
      )}
    </div>
  );
};
