import { useEffect, useLayoutEffect, useRef } from "react";

/** Calls back once after the delay, which may be 0, with the newest callback. */
export const useTimeout = (callback: () => void, delay?: number | null) => {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (typeof delay !== "number") return undefined;
    const timer = setTimeout(() => latest.current(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
};
