/*
 * Derives the drawer's mode while rendering: once the step, the open flag or the allowance differs
 * from what was last seen, `nextDrawerMode` works out a new one, and the returned setter changes
 * it in between.
 */
import { useState } from "react";
import { nextDrawerMode, type DrawerCause, type DrawerMode } from "./drawerMode";

const nothing: DrawerCause = { step: undefined, isDrawerOpen: false, subvention: undefined };

export const useRecapDrawer = (now: DrawerCause) => {
  const [before, setBefore] = useState(nothing);
  const [mode, setMode] = useState<DrawerMode>("closed");
  const hasChanged =
    before.step !== now.step ||
    before.isDrawerOpen !== now.isDrawerOpen ||
    before.subvention !== now.subvention;
  // Setting state while rendering makes React render again at once; storing `now` ends the loop,
  // as the next pass finds no change.
  if (hasChanged) {
    setBefore(now);
    setMode(nextDrawerMode(mode, before, now));
  }
  return [mode, setMode] as const;
};
