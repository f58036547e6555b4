import type { RouterHistory } from "@tanstack/react-router";

/**
 * Asks what the page asks before it is left with something unsaved. For what can't be undone once
 * the page goes.
 */
export const mayLeave = async ({ location, _getBlockers }: RouterHistory): Promise<boolean> => {
  for (const { blockerFn } of _getBlockers())
    if (await blockerFn({ currentLocation: location, nextLocation: location, action: "PUSH" }))
      return false;
  return true;
};
