import * as z from "zod/mini";

/** A code from a message. Those who paste or type it with blanks mean the same one. */
export const mailedCode = (missing: string) =>
  z.string().check(
    z.overwrite((code) => code.replace(/\s/g, "")),
    z.minLength(1, missing),
  );
