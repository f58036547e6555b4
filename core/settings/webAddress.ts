import * as z from "zod/mini";

const isWebAddress = (text: string) => /^https?:\/\//i.test(text) && URL.canParse(text);

export const webAddress = z.string().check(z.refine(isWebAddress));

/** One that paths are added to: they bring their own slash. */
export const baseAddress = z.pipe(
  webAddress,
  z.transform((address: string) => address.replace(/\/+$/, "")),
);
