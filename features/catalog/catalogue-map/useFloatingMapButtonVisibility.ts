import { useEffect, useState, type RefObject } from "react";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";

const useInView = (element: RefObject<Element | null>, isWatching: boolean) => {
  const [isInView, setIsInView] = useState<boolean>();
  useEffect(() => {
    if (!isWatching || !element.current) return undefined;
    const observer = new IntersectionObserver((entries) =>
      setIsInView(entries.at(-1)?.isIntersecting),
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element, isWatching]);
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

/** On a wide screen another switch stands above the list, until that is scrolled away. */
export const useFloatingMapButtonVisibility = ({
  targetRef,
  listRef,
  isMapVisible,
  pending,
}: FloatingMapButtonPlace): boolean => {
  const isWide = useMediaWidth("tablet");
  const isWatching = !isMapVisible && !pending;
  const isEndInView = useInView(targetRef, isWatching) ?? false;
  const isTopInView = useInView(listRef, isWatching) ?? true;
  return isMapVisible || (!isEndInView && !(isWide && isTopInView));
};
