import { useEffect, useLayoutEffect, useRef } from "react";

/** Calls back again and again, with the newest callback; without a delay it rests. */
export const useInterval = (callback: () => void, delay?: number | null) => {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (!delay) return undefined;
    const timer = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer);
  }, [delay]);
};
