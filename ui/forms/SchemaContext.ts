import { createContext } from "react";
import type { ZodMiniType } from "zod/mini";

/** The schema of the form around, for fields that tell a rule before it fails. */
export const SchemaContext = createContext<ZodMiniType | undefined>(undefined);
