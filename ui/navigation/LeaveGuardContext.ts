import { createContext } from "react";

/** Tells the guard of a page that something in it is unsaved, until the answered function is called. */
export const LeaveGuardContext = createContext<(() => () => void) | undefined>(undefined);
