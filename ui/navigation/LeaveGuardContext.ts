import { createContext, useContext } from "react";

interface PageGuard {
  /** Tells that something on the page is unsaved, until the answered function is called. */
  report: () => () => void;
  /** Makes a move, after the question where something is unsaved. */
  moveOn: (move: () => void) => void;
}

export const LeaveGuardContext = createContext<PageGuard | undefined>(undefined);

const moveAtOnce: PageGuard["moveOn"] = (move) => move();

/** For moves that take a form away without a navigation, as from step to step. */
export const useGuardedMove = () => useContext(LeaveGuardContext)?.moveOn ?? moveAtOnce;
