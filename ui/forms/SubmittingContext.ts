import { createContext } from "react";

/** Whether the form around still deals with a submit. The library forgets it when new values come meanwhile. */
export const SubmittingContext = createContext(false);
