import * as z from "zod/mini";

/** Of blanks alone, a folder or document could not be told from others. */
export const driveNameSchema = (requiredText: string) =>
  z.string().check(z.trim(), z.minLength(1, requiredText));
