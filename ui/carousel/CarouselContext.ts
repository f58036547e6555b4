/*
 * Shares one carousel's state and controls with the components below it through a React context,
 * which useCarousel reads. The types are derived from Embla's hook by a type-only import, so this
 * module does not load the library.
 */
import type useEmblaCarousel from "embla-carousel-react";
import { createContext, useContext } from "react";

export type CarouselApi = NonNullable<ReturnType<typeof useEmblaCarousel>[1]>;
export type CarouselOptions = NonNullable<Parameters<typeof useEmblaCarousel>[0]>;
export type CarouselPlugins = NonNullable<Parameters<typeof useEmblaCarousel>[1]>;

interface CarouselState {
  /** Goes on the element that clips the row of slides. */
  carouselRef: (viewport: HTMLElement | null) => void;
  /** Absent until the carousel's engine has loaded. */
  api: CarouselApi | undefined;
  opts: CarouselOptions | undefined;
  scrollPrev: () => void;
  scrollNext: () => void;
  canScrollPrev: boolean;
  canScrollNext: boolean;
}

/**
 * The null default marks a missing provider, so that useCarousel can throw.
 */
export const CarouselContext = createContext<CarouselState | null>(null);

export const useCarousel = (): CarouselState => {
  const carousel = useContext(CarouselContext);
  if (!carousel) throw new Error("useCarousel must be used within a <Carousel />");
  return carousel;
};
