import type { ComponentProps } from "react";
import { cn } from "../cn";
import { useCarousel } from "./CarouselContext";

/** The viewport and, in it, the row that slides. */
export const CarouselContent = ({ className, ...props }: ComponentProps<"div">) => {
  const { carouselRef } = useCarousel();
  return (
    // The padding keeps shadows and focus rings from being cut.
    <div ref={carouselRef} className="-m-2 overflow-hidden p-2">
      <div className={cn("flex", className)} {...props} />
    </div>
  );
};
