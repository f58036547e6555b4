import { useSyncExternalStore } from "react";

const step = 30_000;
let now = new Date();
let timer: ReturnType<typeof setInterval> | undefined;
const listeners = new Set<() => void>();

/** The same moment for all who ask, until the next step. */
const read = () => {
  if (Math.abs(Date.now() - now.getTime()) >= step) now = new Date();
  return now;
};
const subscribe = (onChange: () => void) => {
  listeners.add(onChange);
  timer ??= setInterval(() => {
    // A tick may come a little early, and would be missed until the next one.
    now = new Date();
    listeners.forEach((tell) => tell());
  }, step);
  return () => {
    listeners.delete(onChange);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
};

/** The time, kept up to date within half a minute, for screens that say what is open or over. */
export const useNow = (): Date => useSyncExternalStore(subscribe, read);
