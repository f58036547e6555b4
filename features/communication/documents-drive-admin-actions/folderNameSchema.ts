/*
 * Builds a form schema whose folderName needs at least one character.
 */
import * as z from "zod/mini";

export const folderNameSchema = (requiredText: string) =>
  z.object({ folderName: z.string().check(z.minLength(1, requiredText)) });
