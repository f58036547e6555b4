import { useEffect, useRef, useState } from "react";

/** Whether a place has come into sight: so many px before that, or after. */
export const useSeen = (before: number) => {
  const place = useRef<HTMLDivElement>(null);
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    if (!place.current) return undefined;
    const watcher = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) setIsSeen(true);
      },
      { rootMargin: `${before}px 0px` },
    );
    watcher.observe(place.current);
    return () => watcher.disconnect();
  }, [before]);
  return { place, isSeen };
};
