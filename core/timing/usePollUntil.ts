import { useEffect, useState } from "react";

/** Asks again and again until the answer is yes, which then stays. */
export const usePollUntil = (
  predicate: () => boolean,
  interval = 100,
  { maxRetries = Infinity }: { maxRetries?: number } = {},
): boolean => {
  const [isMet, setIsMet] = useState(false);

  useEffect(() => {
    let retries = 0;
    const timer = setInterval(() => {
      if (predicate()) setIsMet(true);
      else if (retries < maxRetries) {
        retries += 1;
        return;
      }
      clearInterval(timer);
    }, interval);
    return () => clearInterval(timer);
  }, [predicate, interval, maxRetries]);

  return isMet;
};
