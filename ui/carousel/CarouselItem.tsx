import type { ComponentProps } from "react";
import { cn } from "../cn";

/** One slide, as wide as the carousel unless its class says otherwise. */
export const CarouselItem = ({ className, ...props }: ComponentProps<"div">) => (
  <div
    role="group"
    aria-roledescription="slide"
    className={cn("min-w-0 shrink-0 grow-0 basis-full", className)}
    {...props}
  />
);
