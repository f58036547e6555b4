/*
 * Turns the events of a carousel's api into React state and a callback. Both hooks do nothing
 * while the api is undefined, and drop their listeners when it changes or the component unmounts.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { CarouselApi } from "./CarouselContext";

/** Which ways the carousel can go. */
export const useScrollableWays = (api: CarouselApi | undefined) => {
  const [ways, setWays] = useState({ canScrollPrev: false, canScrollNext: false });
  useEffect(() => {
    if (!api) return undefined;
    const read = () =>
      setWays({ canScrollPrev: api.canScrollPrev(), canScrollNext: api.canScrollNext() });
    // Read once by hand, as the events tell only of later changes.
    read();
    api.on("reInit", read).on("select", read);
    return () => void api.off("reInit", read).off("select", read);
  }, [api]);
  return ways;
};

/** Tells once each time the carousel climbs to the threshold (0 its start, 1 its end). */
export const useCarouselEnd = (
  api: CarouselApi | undefined,
  onEndReached: (() => void) | undefined,
  threshold: number,
) => {
  // Calls the latest onEndReached without being a dependency: a new callback neither resubscribes
  // nor re-arms the watch.
  const tell = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (!api) return undefined;
    let isArmed = true;
    const watch = () => {
      const isNear = api.scrollProgress() >= threshold;
      if (isNear && isArmed) tell();
      // With threshold 0.9, a progress of 0.5, 0.92, 0.95 tells once, at 0.92; falling to 0.8 arms
      // it again.
      isArmed = !isNear;
    };
    api.on("scroll", watch);
    return () => void api.off("scroll", watch);
  }, [api, threshold]);
};
