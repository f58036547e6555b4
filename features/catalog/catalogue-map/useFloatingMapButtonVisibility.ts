import { useEffect, useState, type RefObject } from "react";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";

const useInView = (element: RefObject<Element | null>, isWatching: boolean, rootMargin = "0px") => {
  const [isInView, setIsInView] = useState<boolean>();
  useEffect(() => {
    if (!isWatching || !element.current) return undefined;
    const observer = new IntersectionObserver(
      (entries) => setIsInView(entries.at(-1)?.isIntersecting),
      { rootMargin },
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element, isWatching, rootMargin]);
  return isInView;
};

interface FloatingMapButtonPlace {
  /** The zone under the results: the button must not cover it. */
  targetRef: RefObject<Element | null>;
  /** The top of the results. */
  listRef: RefObject<Element | null>;
  isMapVisible: boolean;
  pending: boolean;
}

/**
 * On a wide screen another switch stands above the list, until that is scrolled away. A phone has only
 * this one, also for a list so short that its end is in view at once.
 */
export const useFloatingMapButtonVisibility = ({
  targetRef,
  listRef,
  isMapVisible,
  pending,
}: FloatingMapButtonPlace): boolean => {
  const isWide = useMediaWidth("tablet");
  const isWatching = !isMapVisible && !pending;
  // Also once it has gone by: under it are the page's last links.
  const isEndReached = useInView(targetRef, isWatching, "100000px 0px 0px") ?? false;
  const isTopInView = useInView(listRef, isWatching) ?? true;
  return isMapVisible || (isTopInView ? !isWide : !isEndReached);
};
