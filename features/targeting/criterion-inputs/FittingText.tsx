import { useLayoutEffect, useRef, useState } from "react";

interface FittingTextProps {
  text: string;
  /** Shown in its place when it does not fit on the line. */
  fallback?: string | undefined;
}

/** One line of text that gives way to a shorter one instead of being cut. */
export const FittingText = ({ text, fallback }: FittingTextProps) => {
  const full = useRef<HTMLSpanElement>(null);
  const [fits, setFits] = useState(true);

  useLayoutEffect(() => {
    const element = full.current;
    if (!element || !fallback) return undefined;
    const measure = () => setFits(element.scrollWidth <= element.clientWidth);
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [text, fallback]);

  const isReplaced = Boolean(fallback) && !fits;
  return (
    <span className="grid min-w-0 *:col-start-1 *:row-start-1 *:truncate">
      {/* Stays in its place, unseen, to be measured again when the line grows. */}
      <span ref={full} className={isReplaced ? "invisible" : undefined}>
        {text}
      </span>
      {isReplaced && <span>{fallback}</span>}
    </span>
  );
};
