import { useDeferredValue, useState } from "react";

/** More than a phone shows at first. */
const firstRows = 6;

let wentBackAt = -Infinity;
if (typeof window !== "undefined")
  window.addEventListener("popstate", () => {
    wentBackAt = performance.now();
  });
const isGoingBack = () => performance.now() - wentBackAt < 1000;

/**
 * How many rows to draw with the page itself; the others follow at once, without holding it up. Going
 * back may lead far down a list, so all of them are there then.
 */
export const useRowsAtOnce = (count: number, first = firstRows): number => {
  const [atFirst] = useState(() => (isGoingBack() ? count : first));
  return Math.max(first, useDeferredValue(count, atFirst));
};
