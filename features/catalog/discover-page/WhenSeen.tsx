import { useEffect, useRef, useState, type ReactNode } from "react";

interface WhenSeenProps {
  /** Kept free until then, in px. */
  height: number;
  children: ReactNode;
}

/** Draws its children, and so runs their queries, once their place has come up to the screen. */
export const WhenSeen = ({ height, children }: WhenSeenProps) => {
  const place = useRef<HTMLDivElement>(null);
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    if (!place.current) return undefined;
    const watcher = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) setIsSeen(true);
      },
      // A little earlier, so that what doesn't fit the place exactly moves nothing in sight.
      { rootMargin: "160px 0px" },
    );
    watcher.observe(place.current);
    return () => watcher.disconnect();
  }, []);
  return isSeen ? children : <div ref={place} style={{ height }} />;
};
