import { toast } from "../notices/toasts";
import { errorText } from "./errorText";

/** Says what failed, and why. */
export const tellFailure = (what: string, error: unknown): void =>
  toast.error(`${what}. ${errorText(error)}`);
