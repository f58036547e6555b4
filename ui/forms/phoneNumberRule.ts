import * as z from "zod/mini";

/** A schema check for French or international numbers; an empty text passes. */
export const phoneNumberRule = (message: string) =>
  z.refine<string | null | undefined>(
    async (text) => !text || (await import("./phoneNumbers")).isValidPhoneNumber(text, "FR"),
    message,
  );
