/*
 * Provides the carousel's shared state and loads its engine on demand. A child hands its element
 * to `carouselRef`, which mounts the engine; the engine reports its control object through
 * `onReady`, and from then on the arrows and keys can scroll. Until then scrolling does nothing.
 */
import {
  lazy,
  Suspense,
  useEffect,
  useState,
  type ComponentProps,
  type KeyboardEvent,
} from "react";
import { cn } from "../cn";
import { prefersStillness } from "../theme/motion";
import {
  CarouselContext,
  type CarouselApi,
  type CarouselOptions,
  type CarouselPlugins,
} from "./CarouselContext";
import { useCarouselEnd, useScrollableWays } from "./useCarouselState";

const CarouselEngine = lazy(() => import("./CarouselEngine"));

/**
 * In a field the arrow keys move the text cursor, so they must not turn the slides.
 */
const writesText = (target: EventTarget) =>
  target instanceof Element && target.matches("input, textarea, select, [contenteditable]");

interface CarouselProps extends ComponentProps<"section"> {
  opts?: CarouselOptions;
  plugins?: CarouselPlugins;
  /** Called with the engine's control object once it is there. */
  setApi?: (api: CarouselApi) => void;
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
}

/** Slides side by side, moved by swipes, by the arrow keys and by CarouselPrevious and CarouselNext. */
export const Carousel = ({
  opts,
  plugins,
  setApi,
  onEndReached,
  onEndReachedThreshold = 0.5,
  className,
  children,
  ...props
}: CarouselProps) => {
  // Kept as state and not as a ref, because its arrival has to draw the component again to mount
  // the engine.
  const [viewport, setViewport] = useState<HTMLElement | null>(null);
  const [api, setEngine] = useState<CarouselApi>();
  const ways = useScrollableWays(api);
  useCarouselEnd(api, onEndReached, onEndReachedThreshold);
  // A `setApi` created anew on each render is called again each time, so callers should pass a
  // stable function.
  useEffect(() => {
    if (api) setApi?.(api);
  }, [api, setApi]);

  const scrollPrev = () => api?.scrollPrev(prefersStillness());
  const scrollNext = () => api?.scrollNext(prefersStillness());
  // Runs in the capture phase, before the slides' own key handlers. Other keys find no entry and
  // pass untouched.
  const handleKey = (event: KeyboardEvent) => {
    const scroll = { ArrowLeft: scrollPrev, ArrowRight: scrollNext }[event.key];
    if (!scroll || writesText(event.target)) return;
    event.preventDefault();
    scroll();
  };

  return (
    <CarouselContext
      value={{ carouselRef: setViewport, api, opts, scrollPrev, scrollNext, ...ways }}
    >
      <section
        aria-roledescription="carousel"
        onKeyDownCapture={handleKey}
        className={cn("relative min-w-0", className)}
        {...props}
      >
        {children}
      </section>
      {viewport && (
        <Suspense>
          <CarouselEngine viewport={viewport} opts={opts} plugins={plugins} onReady={setEngine} />
        </Suspense>
      )}
    </CarouselContext>
  );
};
