/*
 * Measures a scrolling block whenever an observed size changes, and keeps in state whether its
 * content is taller than its visible part.
 */
import { useEffect, useRef, useState } from "react";

/** Whether a block's content is longer than what shows of it. */
export const useOverflow = () => {
  const ref = useRef<HTMLDivElement>(null);
  const [isOverflowing, setIsOverflowing] = useState(false);

  useEffect(() => {
    const block = ref.current;
    if (!block) return undefined;
    const observer = new ResizeObserver(() =>
      setIsOverflowing(block.scrollHeight > block.clientHeight),
    );
    // The block can keep its height while its content grows, so its children are observed too.
    // Observing also reports once at the start, which gives the first measurement.
    for (const element of [block, ...block.children]) observer.observe(element);
    return () => observer.disconnect();
  }, []);

  return { ref, isOverflowing };
};
