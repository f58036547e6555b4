import { createContext, type ReactNode } from "react";

/** The search button of phone headers. What it searches lies above the frame, which passes it in. */
export const HeaderSearchContext = createContext<ReactNode>(null);
