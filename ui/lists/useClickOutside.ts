import { useEffect, useEffectEvent, useRef, type RefObject } from "react";

/**
 * Calls the handler for every press outside the element that gets the reference. Inside a portal only
 * presses within that portal count; `portalOnly` listens to nothing elsewhere.
 */
export const useClickOutside = <Watched extends Element = HTMLDivElement>(
  handler: (event: Event) => void,
  eventName = "mousedown",
  portalOnly = false,
): RefObject<Watched | null> => {
  const ref = useRef<Watched>(null);
  const handle = useEffectEvent((event: Event) => {
    if (event.target && !ref.current?.contains(event.target as Node)) handler(event);
  });

  useEffect(() => {
    const target = ref.current?.closest(".portal") ?? (portalOnly ? undefined : document);
    target?.addEventListener(eventName, handle);
    return () => target?.removeEventListener(eventName, handle);
  }, [eventName, portalOnly]);

  return ref;
};
