/** Runs an action at the first call of a burst and once more at its end, a pause apart. */
export const throttle = (action: () => void, pause: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isAsked = false;
  const run = () => {
    isAsked = false;
    action();
    timer = setTimeout(() => {
      timer = undefined;
      if (isAsked) run();
    }, pause);
  };
  const throttled = () => {
    if (timer) isAsked = true;
    else run();
  };
  throttled.cancel = () => clearTimeout(timer);
  return throttled;
};
