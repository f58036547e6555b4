import type { ComponentProps } from "react";
import { cn } from "../cn";
import { useCarousel } from "./CarouselContext";

/** The viewport and, in it, the row that slides. */
export const CarouselContent = ({ className, ...props }: ComponentProps<"div">) => {
  const { carouselRef } = useCarousel();
  return (
    // The padding keeps shadows and focus rings from being cut. On phones, which have no arrows at
    // the sides, --list-edge lets the slides run on to the edge of the window.
    <div
      ref={carouselRef}
      className="-m-2 overflow-hidden p-2 max-md:mx-[calc(-1*var(--list-edge,0.5rem))] max-md:px-[var(--list-edge,0.5rem)]"
    >
      {/* A sideways drag is the row's own: the page neither scrolls nor goes back with it. */}
      <div className={cn("flex [touch-action:pan-y_pinch-zoom]", className)} {...props} />
    </div>
  );
};
