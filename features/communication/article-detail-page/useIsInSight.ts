import { useEffect, useState } from "react";

/** Whether an element shows wholly, below what covers the top of the window. */
export const useIsInSight = (element: HTMLElement | null, coveredTop: number): boolean => {
  const [isInSight, setIsInSight] = useState(true);
  useEffect(() => {
    if (!element) return undefined;
    const observer = new IntersectionObserver(
      (entries) => setIsInSight(entries.at(-1)?.isIntersecting ?? true),
      { threshold: 1, rootMargin: `-${coveredTop}px 0px 0px 0px` },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, [element, coveredTop]);
  return isInSight;
};
