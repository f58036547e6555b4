import { useRouter } from "@tanstack/react-router";
import { useEffectEvent, useLayoutEffect } from "react";

// The overlays that Back closes, the last opened last.
let open: object[] = [];

/** Whether Back is about to close an overlay. */
export const isBackTaken = () => open.length > 0;

/**
 * Back first closes what fills a phone's screen, then leaves the page. The address must not be what
 * opened it: there, Back already closes it by itself. The browser asks before it leaves with unsaved
 * work, as it also does by Back on the first page.
 */
export const useBackCloses = (
  opened: boolean,
  close: () => void,
  hasUnsaved: () => boolean = () => false,
) => {
  // The gallery shows overlays without any routes.
  const history = useRouter({ warn: false })?.history;
  const handleBack = useEffectEvent(close);
  const asksToUnload = useEffectEvent(hasUnsaved);

  // From its first picture on, however busy the device is.
  useLayoutEffect(() => {
    if (!opened || !history) return undefined;
    const self = {};
    open = [...open, self];
    const { pathname } = history.location;
    const unblock = history.block({
      enableBeforeUnload: () => asksToUnload(),
      blockerFn: ({ action, currentLocation }) => {
        // Another page may be on its way already: Back then means not to go there.
        const isMine =
          action === "BACK" && currentLocation.pathname === pathname && open.at(-1) === self;
        if (isMine) handleBack();
        return isMine;
      },
    });
    return () => {
      open = open.filter((other) => other !== self);
      unblock();
    };
  }, [opened, history]);
};
