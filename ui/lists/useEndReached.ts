import { startTransition, useEffect, useRef, useState } from "react";
import { findScrollContainer, pageScroller } from "./scrollContainer";

interface EndReachedOptions {
  direction: "vertical" | "horizontal";
  /** How far before the end, as a fraction of what is visible at once. */
  threshold: number;
  onEndReached?: ((entry: IntersectionObserverEntry) => void) | undefined;
}

const passed = { vertical: "100000px 0px 0px", horizontal: "0px 0px 0px 100000px" };

/**
 * Watches a marker that covers the last stretch of a list. A marker that comes back after a page
 * has loaded is watched anew and reports at once, so that short lists go on until they fill the view.
 */
export const useEndReached = ({ direction, threshold, onEndReached }: EndReachedOptions) => {
  const list = useRef<Element>(null);
  const [marker, setMarker] = useState<Element | null>(null);
  const [visibleSize, setVisibleSize] = useState(0);

  useEffect(() => {
    if (!list.current || !marker) return undefined;
    // Not while the page is being drawn, which would have to settle its styles once more.
    const container = findScrollContainer(list.current.parentElement);
    const isPage = container === pageScroller();

    // The page's element is as tall as its content: only the viewport tells what is visible.
    const end = new IntersectionObserver(
      (entries) => {
        const entry = entries.find(({ isIntersecting }) => isIntersecting);
        if (entry) onEndReached?.(entry);
      },
      // What was scrolled past counts too: a quick flick jumps over the marker between two frames.
      { root: isPage ? null : container, rootMargin: passed[direction] },
    );
    const measure = (width: number, height: number) =>
      setVisibleSize(direction === "vertical" ? height : width);
    const measurePage = () => measure(container.clientWidth, container.clientHeight);
    const size = new ResizeObserver(([entry]) => {
      if (isPage) measurePage();
      else if (entry) measure(entry.contentRect.width, entry.contentRect.height);
    });

    end.observe(marker);
    size.observe(container);
    if (isPage) window.addEventListener("resize", measurePage);
    return () => {
      end.disconnect();
      size.disconnect();
      window.removeEventListener("resize", measurePage);
    };
  }, [marker, direction, onEndReached]);

  return {
    // The list is drawn first, and watched after that.
    setMarker: (element: Element | null) => startTransition(() => setMarker(element)),
    setList: (element: Element | null) => {
      list.current = element;
    },
    distance: visibleSize * Math.min(1, Math.max(0, threshold)),
  };
};
