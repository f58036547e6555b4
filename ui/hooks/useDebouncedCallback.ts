import { useEffect, useState } from "react";

const createDebounce = <Args extends unknown[]>(delay: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;
  let callback: ((...args: Args) => void) | undefined;

  const cancel = () => {
    clearTimeout(timer);
    waiting = undefined;
  };
  /** Makes a waiting call now. */
  const flush = () => {
    const args = waiting;
    cancel();
    if (args) callback?.(...args);
  };
  const call = (...args: Args) => {
    cancel();
    waiting = args;
    timer = setTimeout(flush, delay);
  };
  const setCallback = (next: typeof callback) => {
    callback = next;
  };
  return { debounced: Object.assign(call, { flush, cancel }), setCallback };
};

/**
 * One call, with the last arguments, once calls have paused for `delay` ms. It always reaches the
 * callback of the latest drawing, and is the same function for the component's whole life.
 */
export const useDebouncedCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  delay = 400,
) => {
  const [{ debounced, setCallback }] = useState(() => createDebounce<Args>(delay));
  useEffect(() => setCallback(callback), [callback, setCallback]);
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
};
