import { createContext } from "react";

/** Tells the fields of forms apart that stand on one page and ask for the same. */
export const FormIdContext = createContext<string | undefined>(undefined);
