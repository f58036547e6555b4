import { useSyncExternalStore } from "react";

const step = 30_000;
let now = new Date();

/** The same moment for all who ask, until the next step. */
const read = () => {
  if (Math.abs(Date.now() - now.getTime()) >= step) now = new Date();
  return now;
};
const subscribe = (onChange: () => void) => {
  const timer = setInterval(onChange, step);
  return () => clearInterval(timer);
};

/** The time, kept up to date within half a minute, for screens that say what is open or over. */
export const useNow = (): Date => useSyncExternalStore(subscribe, read);
