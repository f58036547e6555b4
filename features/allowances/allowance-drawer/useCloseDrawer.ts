import { useRouter, useRouterState } from "@tanstack/react-router";
import { useEffect, useRef } from "react";

/**
 * Closes a drawer that the address holds by going back to where the page stood without it, past all
 * that was looked at in it: Back then leaves the page, and doesn't open the drawer again. Whoever came
 * by a link to the open drawer has no such place, so the page takes the drawer's. After an answer that
 * comes late it leaves alone what was opened since.
 */
export const useCloseDrawer = (isOpen: boolean, replaceByPage: () => void) => {
  const { history } = useRouter();
  // Where the page on screen stands: the address itself is ahead of it while the next one loads.
  const position = useRouterState({
    select: ({ resolvedLocation }) => resolvedLocation?.state.__TSR_index,
  });
  const pagePosition = useRef(Infinity);
  useEffect(() => {
    if (!isOpen && position !== undefined) pagePosition.current = position;
  }, [isOpen, position]);

  const opened = useRouterState({ select: ({ location }) => location.state.__TSR_key });

  return () => {
    if (history.location.state.__TSR_key !== opened) return;
    const steps = pagePosition.current - history.location.state.__TSR_index;
    if (steps < 0) history.go(steps);
    else replaceByPage();
  };
};
