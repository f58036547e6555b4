/*
 * Turns touches on an element into a pull distance and, past a threshold, into a refresh. A touch
 * that starts at the top of its scroll container is remembered, its moves update the distance, and
 * its end may start the refresh before the distance returns to 0. While a refresh runs, the effect
 * takes its listeners away, so no second pull can begin.
 */
import { useEffect, useEffectEvent, useState, type RefObject } from "react";
import { showApiError } from "../../core/errors/showApiError";
import { findScrollContainer } from "./scrollContainer";

/** How far in px one pulls a phone screen down to refresh it. */
export const pullToRefreshThreshold = 67;

/** Follows a finger that pulls the element down from the top of its page, and refreshes on release. */
export const usePullGesture = (
  ref: RefObject<HTMLElement | null>,
  onRefresh: () => Promise<unknown>,
  isEnabled: boolean,
) => {
  const [pull, setPull] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = useEffectEvent(async () => {
    setIsRefreshing(true);
    try {
      await onRefresh();
    } catch (error) {
      showApiError(error);
    }
    setIsRefreshing(false);
  });

  useEffect(() => {
    const element = ref.current;
    if (!element || !isEnabled || isRefreshing) return undefined;
    let start: Touch | undefined;
    let distance = 0;
    const listeners = new AbortController();
    // Not passive, or preventDefault in touchmove would have no effect. The shared signal lets one
    // abort remove every listener.
    const listen = <Name extends keyof HTMLElementEventMap>(
      name: Name,
      listener: (event: HTMLElementEventMap[Name]) => void,
    ) => element.addEventListener(name, listener, { passive: false, signal: listeners.signal });
    const follow = (next: number) => {
      distance = next;
      setPull(next);
    };

    listen("touchstart", ({ touches, target }) => {
      const isAtTop = findScrollContainer(target as Element).scrollTop <= 0;
      start = isAtTop && touches.length === 1 ? touches[0] : undefined;
    });
    listen("touchmove", (event) => {
      const finger = event.touches[0];
      if (!start || !finger) return;
      // From distance 0, a move 30 px down and 40 px aside drops the touch; 40 down and 30 aside
      // sets the distance to 40.
      const down = finger.clientY - start.clientY;
      // A first move upwards or sideways scrolls, as ever.
      if (!distance && down <= Math.abs(finger.clientX - start.clientX)) start = undefined;
      else {
        if (event.cancelable) event.preventDefault();
        follow(Math.max(0, down));
      }
    });
    listen("touchend", () => {
      // Compares the finger's full way, not the third of it that PullToRefresh shows: 67 px does
      // nothing, 68 refreshes.
      if (distance > pullToRefreshThreshold) void refresh();
      follow(0);
    });
    listen("touchcancel", () => follow(0));
    return () => listeners.abort();
  }, [ref, isEnabled, isRefreshing]);

  return { pull, isRefreshing };
};
